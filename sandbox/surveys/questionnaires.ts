/*
 * Describes two questionnaires as plain records: the lifestyle test, which is one shared constant,
 * and the needs analysis, which is built anew on each call so that the coach's name can go into
 * its comment. Three small helpers turn short notation into the headings and the answer options. A
 * question starts out unanswered, with an empty string, or with an empty list where several
 * options may be chosen. The ids must stay unique and stable, since a later test finds its earlier
 * answers by them. In the lifestyle test the options of a single choice carry a higher number for
 * the healthier answer, whichever way the question runs: "Never" is 1 for training but 10 for
 * alcohol.
 */
import type { SurveyItem, SurveyOption, SurveyRecord } from '@/api/surveys/records';

/**
 * The options keep the order in which the texts are written, since an object lists its string keys
 * as they were added. A text that is a whole number, such as "10", would break this, because such
 * keys come first. { No: 10, 'Every day': 1 } becomes "No" with 10, followed by "Every day" with
 * 1.
 */
const options = (texts: Record<string, number>): SurveyOption[] =>
  Object.entries(texts).map(([string, value]) => ({ string, value }));

/**
 * Numbers the options by position, from 1: "At a gym", "At home" and "Outdoors" get 1, 2 and 3.
 * Add new names at the end, since one in the middle would shift the numbers after it and give
 * answers already saved another meaning. Names must differ within a question, as they pass through
 * an object's keys.
 */
const named = (...names: string[]) => options(Object.fromEntries(names.map((name, index) => [name, index + 1])));

/**
 * A heading has no value, so the check of the answers lets it pass, though it stands in the same
 * list as the questions.
 */
const heading = (id: number, name: string): SurveyItem => ({ id, type: 'title', name });

/** It has every kind of question but the one that ranks statements. Its answers make the health profile. */
export const lifestyleTest: SurveyRecord & { is_lifestyletest: true } = {
  title: 'Lifestyle test',
  type: 'test',
  is_lifestyletest: true,
  coach_instruction:
    'Nine questions about how you live, which take about three minutes. Think of an ordinary week, not of your best one.\n\n' +
    'There are no right answers. You get a **health profile** with what already works, and with one small thing to try ' +
    'in each area. Only you and your coach can see it.',
  outro: 'That was all. Your health profile is ready as soon as you send.',
  values: [
    heading(6100, 'Exercise'),
    {
      id: 6101,
      type: 'choice',
      name: 'How often do you train?',
      info: {
        title: 'What counts as training?',
        text: 'Anything that makes you breathe harder for at least twenty minutes. A brisk walk does, too.',
      },
      value: '',
      range: options({ Never: 1, 'Once or twice a week': 5, 'Three or four times a week': 8, 'More often': 10 }),
    },
    {
      id: 6102,
      type: 'multiple_choice',
      name: 'What do you enjoy?',
      value: [],
      range: named('Strength training', 'Running', 'Classes', 'Yoga and mobility', 'Ball games'),
    },
    heading(6110, 'Food'),
    {
      id: 6111,
      type: 'range',
      name: 'How regular are your meals?',
      value: '',
      min_string: 'Whenever there is time',
      max_string: 'Always on time',
    },
    { id: 6112, type: 'value', name: 'How much water do you drink in a day?', value: '', unit: 'litres' },
    heading(6120, 'Body and mind'),
    {
      id: 6121,
      type: 'range',
      name: 'How well do you sleep?',
      value: '',
      min_string: 'Badly',
      max_string: 'All night long',
    },
    {
      id: 6122,
      type: 'range',
      name: 'How calm are your days?',
      value: '',
      min_string: 'Hectic',
      max_string: 'Calm',
    },
    { id: 6123, type: 'text', name: 'What would you like to change first?', value: '' },
    heading(6130, 'Habits'),
    {
      id: 6131,
      type: 'choice',
      name: 'How often do you drink alcohol?',
      value: '',
      range: options({ Never: 10, 'Once or twice a month': 8, 'Every weekend': 5, 'More often': 2 }),
    },
    {
      id: 6132,
      type: 'choice',
      name: 'Do you use tobacco?',
      value: '',
      range: options({ No: 10, 'Now and then': 5, 'Every day': 1 }),
    },
  ],
};

/** What a coach wants to know before personal training online. */
export const needsAnalysis = (coach = 'Your coach'): SurveyRecord => ({
  id: 6200,
  title: 'Needs analysis',
  type: 'analysis',
  comment: `${coach} reads your answers before planning your first week.`,
  outro: 'You pay nothing until your coach has accepted you.',
  values: [
    {
      id: 6201,
      type: 'choice',
      name: 'What is your main goal?',
      value: '',
      range: named('To get stronger', 'To lose weight', 'To have more energy', 'To prepare for a race'),
    },
    {
      id: 6202,
      type: 'multiple_choice',
      name: 'Where can you train?',
      value: [],
      range: named('At a gym', 'At home', 'Outdoors'),
    },
    {
      id: 6203,
      type: 'range',
      name: 'How fit do you feel today?',
      value: '',
      min_string: 'Out of shape',
      max_string: 'Fitter than ever',
    },
    { id: 6204, type: 'value', name: 'How many hours a week do you have?', value: '', unit: 'hours' },
    { id: 6205, type: 'text', name: 'Any injuries that your coach should know of?', value: '' },
  ],
});
