/*
 * Offers the choices of a questionnaire on one route and checks the shape of the chosen setup on
 * another, without storing it.
 */
import type { FiltrationSetup, FiltrationsRecord } from '@/api/onboarding/records';
import type { Area } from '../core/area';
import { refuse } from '../core/refusal';

/**
 * The id is unique across the questionnaire, while the value is the rank within one question:
 * options(21, ...) gives its second choice id 22 and value 2.
 */
const options = (firstId: number, ...texts: string[]) =>
  texts.map((text, index) => ({ id: firstId + index, text, value: index + 1 }));

/**
 * Each question has its own range of ids. Interests run from 41 to 48 and prerequisites start at
 * 51, so an eleventh interest would collide.
 */
const filtrations: FiltrationsRecord = {
  objectives: options(1, 'Get stronger', 'Build stamina', 'Lose weight', 'Move more freely', 'Stress less', 'Keep fit'),
  effort: {
    levels: options(11, 'Beginner', 'Some experience', 'Experienced'),
    frequencies: options(21, '1–2 times a week', '3–4 times a week', '5 times or more'),
    durations: options(31, 'Up to 20 minutes', '20–45 minutes', 'More than 45 minutes'),
  },
  locations: [
    { id: 'at_home', text: 'At home' },
    { id: 'outside', text: 'Outside' },
    { id: 'at_gym', text: 'At the gym' },
  ],
  interests: options(41, 'Strength', 'Running', 'Yoga', 'Cycling', 'Mobility', 'Intervals', 'Nutrition', 'Mindfulness'),
  prerequisites: ['Dumbbells', 'Kettlebell', 'Barbell', 'Resistance band', 'Mat'].map((name, index) => ({
    id: 51 + index,
    name,
  })),
};

export const questionnaireArea: Area = {
  api(api) {
    api.get('v3/filtration', () => filtrations);
    api.post('v3/user/me/filtration', ({ form }) => {
      const { objectives, interests } = form.json<FiltrationSetup>('setup');
      // Only the two lists are checked, not the ids in them.
      if (![objectives, interests].every(Array.isArray)) refuse(400, 1, 'Objectives and interests must be lists');
    });
  },
};
