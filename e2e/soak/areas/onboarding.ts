/*
 * Describes the code and the questionnaire's pages that are saved during onboarding, and the one
 * read there whose failure an alert tells of.
 */
import type { AreaSoak } from '../area';

/**
 * A code works once, so if only the answer was lost, the second try says that it has been used.
 * The interests page has nothing typed and so has no `keeps`.
 */
export const onboarding: AreaSoak = {
  saves: [
    {
      name: 'a code in the onboarding',
      entry: 'onboarding-code',
      steps: [['Code', 'TEAM']],
      send: ['Send'],
      request: 'POST v3/user/me/code',
      already: 'The code has been used',
      keeps: ['TEAM'],
      done: { shows: 'Activated codes' },
    },
    {
      name: 'the questionnaire',
      entry: 'questionnaire-personal',
      steps: [['Weight (kg)', '71']],
      send: ['Next'],
      request: 'POST v3/user/me/preferences',
      isCommand: true,
      keeps: ['71'],
      done: { leaves: 'personal' },
    },
    {
      name: "the questionnaire's answers",
      entry: 'questionnaire-interests',
      send: ['Next'],
      request: 'POST v3/user/me/filtration',
      isCommand: true,
      done: { leaves: 'interests' },
    },
  ],
  loud: [/^GET v3\/filtration$/],
};
