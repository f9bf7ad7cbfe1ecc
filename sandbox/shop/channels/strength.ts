/*
 * Four demo channels under the topic 'Strength', which stands for the tags 6, 716 and 402. They
 * are data alone: demoChannels.ts collects them into `channels`, where they are spread among the
 * others instead of standing together. The `Channel` type checks topics, scenes, gear and the
 * order within each product line, so a slip there shows when compiling and not in the demo.
 */
import type { Channel } from '../demoChannels';

/**
 * First in `channels`, and the fullest one, with eight products where each of the others has five.
 * It sets free and paid side by side: the eight-week program has no price, and the twelve-week one
 * costs 495. The bootcamp has days [1, 43], so it starts tomorrow, and its 42 days are the six
 * weeks of its slogan. It has not begun on whatever day the demo is opened.
 */
export const harbourStudio: Channel = {
  name: 'Harbour Studio',
  tagline: 'Small groups, big lifts, and a view of the water',
  about:
    'We are a studio of four rooms and one rule: nobody trains alone. What we coach on the floor, we also coach here, with the same plans and the same people behind them.',
  coach: ['Nora', 'Falk', 'female', 'I have coached beginners for eleven years, and still learn something every week.'],
  topic: 'Strength',
  scene: 'terrace-clean',
  colors: ['#123C5A', '#0C2436'],
  products: [
    ['workout', 'Twenty-minute burn', 'Work hard while the clock runs', 'terrace-swing', { minutes: 20, level: 2 }],
    ['grouptraining', 'Morning circuit', 'Roll out a mat and press play', 'studio-climber', { minutes: 15, level: 1 }],
    ['program', 'Strong in eight weeks', 'Three sessions a week, and a coach', 'club-clean', { weeks: 8, level: 2 }],
    [
      'workout',
      'The first five lifts',
      'Learn them in one session',
      'loft-hinge',
      { minutes: 45, level: 1, needs: ['a barbell'] },
    ],
    [
      'grouptraining',
      'Harbour circuit',
      'Our Tuesday class, filmed from the front row',
      'poolside-swing',
      { minutes: 35, level: 2, needs: ['a kettlebell', 'a mat'] },
    ],
    [
      'program',
      'Strong in twelve weeks',
      'A plan that grows with you each week',
      'garage-clean',
      { weeks: 12, level: 2, needs: ['a barbell', 'dumbbells'], price: 495 },
    ],
    [
      'course',
      'Harbour bootcamp',
      'Six weeks outdoors, in any weather',
      'meadow-lunge',
      { days: [1, 43], level: 2, needs: ['a mat'] },
    ],
    [
      'ptonline',
      'A coach in your pocket',
      'Your own plan, checked by Nora every week',
      'studio-raise',
      { weeks: 12, price: 690 },
    ],
  ],
};

/**
 * Third in `channels`. The three workouts are free, while the program costs 349 and the text 49.
 * What a product costs hangs on its own `price` and not on its kind. Bench and back needs two
 * things, and each has to be a key of `equipment`: 'a barbell' is 31 and dumbbells, written
 * without an article, is 32.
 */
export const theIronRoom: Channel = {
  name: 'The Iron Room',
  tagline: 'Barbells, patience and good music',
  about: 'Plans for those who like to write numbers in a book, and to see them rise.',
  coach: ['Viktor', 'Lund', 'male', 'Powerlifter since 1998. I count in fives.'],
  topic: 'Strength',
  scene: 'garage-bench',
  colors: ['#3A2E2A', '#171210'],
  products: [
    [
      'workout',
      'Heavy singles',
      'Work up to one good repetition, and then go home',
      'garage-hinge',
      { minutes: 60, level: 3, needs: ['a barbell'] },
    ],
    [
      'workout',
      'Bench and back',
      'A press for every pull, and a pull for every press',
      'loft-bench',
      { minutes: 50, level: 2, needs: ['a barbell', 'dumbbells'] },
    ],
    [
      'workout',
      'Arms, finally',
      'Thirty minutes that you have earned',
      'club-curl',
      { minutes: 30, level: 2, needs: ['dumbbells'] },
    ],
    [
      'program',
      'Five by five',
      'The oldest plan in the book, coached set by set',
      'racks',
      { weeks: 10, level: 2, needs: ['a barbell'], price: 349 },
    ],
    ['text', 'How to fail a squat', 'Safety pins, and three ways out from under the bar', 'barbell', { price: 49 }],
  ],
};

/**
 * The last line has weeks and a price but no `level`, as do the other 'ptonline' lines among these
 * channels; every field of the extras is optional, so code that reads them has to cope with a
 * missing one. The top colour, #24508C, is also the one that drawCover falls back on, so a plain
 * cover in it looks the same as one whose colour was refused.
 */
export const deskToDeadlift: Channel = {
  name: 'Desk to Deadlift',
  tagline: 'Training for people with calendars',
  about: 'Two sessions a week, planned around your meetings.',
  coach: ['Tim', 'Okafor', 'male', 'Former consultant. My back made me change jobs.'],
  topic: 'Strength',
  scene: 'office-hinge',
  colors: ['#24508C', '#122B4E'],
  products: [
    [
      'workout',
      'Lunch-break strength',
      'Four exercises, three rounds, back at two',
      'office-row',
      { minutes: 30, level: 1, needs: ['dumbbells'] },
    ],
    [
      'workout',
      'Undo the chair',
      'Open what eight hours of sitting have closed',
      'lounge-stretch',
      { minutes: 10, level: 1 },
    ],
    [
      'program',
      'Two days a week',
      'The least that works, done well',
      'garage-squat',
      { weeks: 8, level: 1, needs: ['a barbell', 'dumbbells'] },
    ],
    ['text', 'Sit better, then stand up', 'Five changes to your desk that cost nothing', 'office-squat', {}],
    [
      'ptonline',
      'Coached around your calendar',
      'Tim plans your week every Sunday evening',
      'roof-row',
      { weeks: 12, price: 890 },
    ],
  ],
};

/**
 * Every line needs 'a kettlebell', 33 in `equipment`. The course starts in three days and ends on
 * day 33, and the difference is the thirty days that its name promises, so both offsets have to
 * move together. Club night is the only paid line, at 79, which shows that a group class can have
 * a price as well.
 */
export const kettleClub: Channel = {
  name: 'Kettle Club',
  tagline: 'One bell is a whole gym',
  about: 'Swings, cleans and snatches, from the first grip to the hundredth repetition.',
  coach: ['Freya', 'Dahl', 'female', 'I once carried a kettlebell up a mountain. Do not.'],
  topic: 'Strength',
  scene: 'roof-swing',
  colors: ['#94692F', '#523917'],
  products: [
    [
      'workout',
      'One hundred swings',
      'Ten sets of ten, and a big glass of water',
      'beach-swing',
      { minutes: 15, level: 2, needs: ['a kettlebell'] },
    ],
    [
      'workout',
      'The long set',
      'Ten minutes without putting it down',
      'garage-swing',
      { minutes: 18, level: 3, needs: ['a kettlebell'] },
    ],
    [
      'grouptraining',
      'Club night',
      'The whole body with one bell, together',
      'club-swing',
      { minutes: 40, level: 2, needs: ['a kettlebell'], price: 79 },
    ],
    [
      'program',
      'Bell basics',
      'Learn the six lifts in four weeks',
      'weights',
      { weeks: 4, level: 1, needs: ['a kettlebell'] },
    ],
    [
      'course',
      'Thirty days of swings',
      'A few minutes every day, and a group that notices',
      'meadow-swing',
      { days: [3, 33], level: 2, needs: ['a kettlebell'] },
    ],
  ],
};
