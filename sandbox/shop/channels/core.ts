/*
 * Four demo channels under the topic 'Core & balance', as constants that demoChannels.ts puts into
 * `channels`. Between them their courses show what day offsets can express: one is under way, one
 * is over and one is in its last week. A negative offset lies before today, so the signs carry the
 * state of a course, and changing one changes what the demo shows.
 */
import type { Channel } from '../demoChannels';

/**
 * Seventh in `channels`. The course has days [-10, 32]: it began ten days ago and has 32 left of
 * its 42, so it is running whenever the demo is opened. Off-season strength lists two things in
 * `needs`, which `equipment` maps to 32 and 35, and is the only line here with a price.
 */
export const padelLab: Channel = {
  name: 'Padel Lab',
  tagline: 'Win the next point, and the one after',
  about: 'Strength, footwork and nerves for padel players of every level.',
  coach: ['Carlos', 'Vega', 'male', 'Played on the tour for six years, and coached for ten.'],
  topic: 'Core & balance',
  scene: 'court',
  colors: ['#0E7C86', '#07434A'],
  products: [
    [
      'workout',
      'Footwork ladder',
      'Be there before the ball is',
      'court',
      { minutes: 25, level: 2, needs: ['a racket'] },
    ],
    [
      'workout',
      'Shoulders that last',
      'Ten minutes before every match',
      'track-raise',
      { minutes: 10, level: 1, needs: ['a resistance band'] },
    ],
    [
      'program',
      'Off-season strength',
      'Six weeks for a harder smash',
      'loft-lunge',
      { weeks: 6, level: 2, needs: ['dumbbells', 'a resistance band'], price: 299 },
    ],
    ['text', 'Play the glass', 'Four situations, and where to stand in each', 'court', {}],
    [
      'course',
      'Padel and power',
      'Two sessions a week, one on the court and one in the gym',
      'court',
      { days: [-10, 32], level: 2, needs: ['a racket'] },
    ],
  ],
};

/**
 * Both offsets of the course are negative: it began 60 days ago and ended five days ago. No other
 * course among these channels is over, so this line alone gives the demo a finished one. The about
 * text sends readers to the first program, so the list has to keep a program that suits a
 * beginner.
 */
export const strongMothers: Channel = {
  name: 'Strong Mothers',
  tagline: 'Back to training after a birth, safely',
  about: 'Made by midwives and coaches. Ask your own before you start, and begin with the first program.',
  coach: ['Hanna', 'Wikström', 'female', 'Midwife, coach, and mother of three.'],
  topic: 'Core & balance',
  scene: 'park',
  colors: ['#B5654A', '#6B3322'],
  products: [
    [
      'workout',
      'Find your core',
      'Breath, pelvic floor and a little patience',
      'lounge-bridge',
      { minutes: 12, level: 1, needs: ['a mat'] },
    ],
    ['workout', 'Pram intervals', 'A walk with hills, and songs if needed', 'meadow-walk', { minutes: 35, level: 1 }],
    [
      'program',
      'The first twelve weeks',
      'From breathing exercises to your first light weights',
      'studio-birddog',
      { weeks: 12, level: 1, needs: ['a mat', 'a resistance band'] },
    ],
    ['text', 'What a belly needs', 'Questions that nobody answers at the check-up', 'book', {}],
    ['course', 'Mothers in the park', 'Prams welcome, crying allowed', 'meadow-squat', { days: [-60, -5], level: 1 }],
  ],
};

/**
 * Nothing here has a price, so the whole channel is free. `minutes` serves the group class as well
 * as the workouts, while the program is measured in `weeks`. Four lines need 'a mat', which is 34
 * in `equipment`; Balance on one leg leaves `needs` out, as nothing is required for it.
 */
export const coreMatters: Channel = {
  name: 'Core Matters',
  tagline: 'The middle holds everything together',
  about: 'Short sessions for a trunk that carries you through everything else.',
  coach: ['Yuki', 'Tanaka', 'female', 'Dancer, then Pilates teacher. Still pointing my toes.'],
  topic: 'Core & balance',
  scene: 'beach-plank',
  colors: ['#74586B', '#3E2E39'],
  products: [
    [
      'workout',
      'Plank variations',
      'Eight ways to shake',
      'poolside-plank',
      { minutes: 15, level: 2, needs: ['a mat'] },
    ],
    [
      'workout',
      'Pilates hour',
      'Slow, precise, and harder than it looks',
      'studio-legraise',
      { minutes: 65, level: 2, needs: ['a mat'] },
    ],
    [
      'workout',
      'Balance on one leg',
      'Better ankles in a quarter of an hour',
      'beach-balance',
      { minutes: 15, level: 1 },
    ],
    [
      'program',
      'Core in six weeks',
      'Three short sessions a week',
      'chalet-plank',
      { weeks: 6, level: 2, needs: ['a mat'] },
    ],
    [
      'grouptraining',
      'Mat class',
      'Yuki counts, you hold',
      'studio-plank',
      { minutes: 30, level: 2, needs: ['a mat'] },
    ],
  ],
};

/**
 * The course has days [-21, 7]: of its 28 days, 21 have passed and seven remain, so it is close to
 * its end but not over. All five products are free, and all are at level 1, the lightest.
 */
export const sixtyPlus: Channel = {
  name: 'Sixty Plus',
  tagline: 'Stronger at seventy than at fifty',
  about: 'Strength and balance for the years that you want to enjoy.',
  coach: ['Birgit', 'Olsson', 'female', 'I began to lift at sixty-two. You have time.'],
  topic: 'Core & balance',
  scene: 'together',
  colors: ['#A23B3B', '#571C1C'],
  products: [
    [
      'workout',
      'Up from the chair',
      'The exercise that keeps you independent',
      'lounge-squat',
      { minutes: 12, level: 1 },
    ],
    [
      'workout',
      'Steady on your feet',
      'Balance, beside a kitchen counter',
      'counter-balance',
      { minutes: 14, level: 1 },
    ],
    [
      'program',
      'Lift at any age',
      'Light weights first, then less light ones',
      'terrace-curl',
      { weeks: 8, level: 1, needs: ['dumbbells'] },
    ],
    ['text', 'Bones like weights', 'Why your skeleton wants you to carry things', 'book', {}],
    [
      'course',
      'Coffee and kettlebells',
      'Tuesdays and Thursdays at ten',
      'counter-swing',
      { days: [-21, 7], level: 1, needs: ['a kettlebell'] },
    ],
  ],
};
