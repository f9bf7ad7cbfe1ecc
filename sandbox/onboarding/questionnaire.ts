/*
 * Serves the choices of the onboarding questionnaire and checks the setup that a member sends
 * back. The choices are built once, when the module loads, and the setup is not written to the db.
 */
import type { FiltrationSetup, FiltrationsRecord } from '@/api/onboarding/records';
import type { Area } from '../core/area';
import { refuse } from '../core/refusal';

/**
 * Ids count from firstId and values from 1, so options(101, ...) starts with id 101 and value 1.
 */
const options = (firstId: number, ...texts: string[]) =>
  texts.map((text, index) => ({ id: firstId + index, text, value: index + 1 }));

/**
 * Here the key is the id, and values count from 0 in the order written: low is 0, high is 2.
 */
const efforts = (texts: Record<string, string>) =>
  Object.entries(texts).map(([id, text], value) => ({ id, text, value }));

/** More than the app offers without a search. */
const interests = `Strength, Running, Yoga, Cycling, Mobility, Intervals, Nutrition, Mindfulness, Swimming, Walking, Dance,
  Pilates, Boxing, Padel, Tennis, Hiking, Rowing, Climbing, Skiing, Football, Golf, Skating, Kayaking, Badminton`;

/**
 * The pattern for the split also takes the line break after "Dance", so the 24 interests get the
 * ids 101 to 124.
 */
const filtrations: FiltrationsRecord = {
  objectives: options(1, 'Get stronger', 'Build stamina', 'Lose weight', 'Move more freely', 'Stress less', 'Keep fit'),
  effort: {
    levels: efforts({ low: 'Beginner', medium: 'Some experience', high: 'Experienced' }),
    frequencies: efforts({ frequency_1: '1-2', frequency_2: '3-4', frequency_3: '5 or more' }),
    durations: efforts({
      duration_1: 'Up to 15 minutes',
      duration_2: 'Up to 30 minutes',
      duration_3: 'An hour or more',
    }),
  },
  locations: [
    { id: 'at_home', text: 'At home' },
    { id: 'outside', text: 'Outside' },
    { id: 'at_gym', text: 'At the gym' },
  ],
  interests: options(101, ...interests.split(/,\s+/)),
  prerequisites: ['Dumbbells', 'Kettlebell', 'Barbell', 'Resistance band', 'Mat', 'Bench &amp; rack'].map(
    (name, index) => ({
      id: 51 + index,
      name,
    }),
  ),
};

export const questionnaireArea: Area = {
  api(api) {
    api.get('v3/filtration', () => filtrations);
    api.post('v3/user/me/filtration', ({ form }) => {
      const { objectives, interests } = form.json<FiltrationSetup>('setup');
      // A missing list is undefined and is refused like any other non-array; an empty list passes.
      if (![objectives, interests].every(Array.isArray)) refuse(400, 1, 'Objectives and interests must be lists');
    });
  },
};
