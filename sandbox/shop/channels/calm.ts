/*
 * Three demo channels for yoga, food and rest, held as plain data that runs nothing by itself.
 * demoChannels.ts imports them into its `channels` array, and that array, not the order here,
 * decides their place. The import back is of a type alone and is erased when compiled, so the two
 * modules do not load each other in a circle. Each product is a tuple read by position: kind,
 * name, slogan, scene, extras.
 */
import type { Channel } from '../demoChannels';

/**
 * Fifth in `channels`. The topic has to be a key of `topics`, here the tags 729, 816 and 400, and
 * 'a mat' a key of `equipment`, here 34; another spelling does not compile. Only Private yoga has
 * a price, so the other four lines are free.
 */
export const matBreath: Channel = {
  name: 'Mat & Breath',
  tagline: 'Yoga for people who sit too much',
  about: 'Calm classes without incense. Bring a mat, or a carpet that you like.',
  coach: ['Asha', 'Pillai', 'female', 'I came to yoga with a bad back, and stayed for the quiet.'],
  topic: 'Yoga & mobility',
  scene: 'studio-lotus',
  colors: ['#55597F', '#2C2F4A'],
  products: [
    [
      'workout',
      'Morning flow',
      'Fifteen minutes before the first message',
      'roof-warrior',
      { minutes: 15, level: 1, needs: ['a mat'] },
    ],
    [
      'workout',
      'Hips and hamstrings',
      'For runners, cyclists and everyone with a chair',
      'studio-bridge',
      { minutes: 25, level: 1, needs: ['a mat'] },
    ],
    [
      'workout',
      'Evening wind-down',
      'Long holds, low light, early sleep',
      'calm',
      { minutes: 30, level: 1, needs: ['a mat'], isNew: true },
    ],
    [
      'program',
      'Thirty days on the mat',
      'A short practice every day, and one long on Sundays',
      'terrace-plank',
      { weeks: 4, level: 1, needs: ['a mat'] },
    ],
    ['ptonline', 'Private yoga', 'A practice that is made for your body', 'studio-warrior', { weeks: 4, price: 590 }],
  ],
};

/**
 * The fifth element of a product line is required, so a text with nothing to add still ends in {}.
 * Ten breakfasts is free that way, while Protein without powder costs 39.
 */
export const eatToTrain: Channel = {
  name: 'Eat to Train',
  tagline: 'Real food for real weeks',
  about: 'Recipes and plain advice from a dietitian who also likes cake.',
  coach: ['Clara', 'Neumann', 'female', 'Dietitian. I have never forbidden anyone anything.'],
  topic: 'Food & recovery',
  scene: 'kitchen',
  colors: ['#587048', '#2F3D26'],
  products: [
    ['text', 'Ten breakfasts', 'Ready in ten minutes, and enough until noon', 'breakfast', {}],
    ['text', 'Protein without powder', 'What to put on the plate after training', 'eggs', { price: 39 }],
    ['text', 'The Sunday pot', 'Cook once, eat four times', 'stew', { isNew: true }],
    [
      'program',
      'Four better weeks',
      'One small change at the table every week',
      'kitchen',
      { weeks: 4, level: 1, price: 199 },
    ],
    [
      'ptonline',
      'Your own dietitian',
      'Send your questions, and get answers that fit your life',
      'smoothie',
      { weeks: 8, price: 790 },
    ],
  ],
};

/**
 * Last in `channels`. It shares its topic with eatToTrain, so both stand for the tags 816, 710 and
 * 400.
 */
export const quietMind: Channel = {
  name: 'Quiet Mind',
  tagline: 'Rest is training too',
  about: 'Breathing, sleep and short pauses that fit between two meetings.',
  coach: ['Lena', 'Vogel', 'female', 'Psychologist. I turn my phone off at eight.'],
  topic: 'Food & recovery',
  scene: 'calm',
  colors: ['#31708E', '#173A4B'],
  products: [
    ['workout', 'Breathe out longer', 'Five minutes that slow your heart', 'beach-lotus', { minutes: 5, level: 1 }],
    [
      'workout',
      'Body scan',
      'Lie down, and leave it at that',
      'lounge-lie',
      { minutes: 20, level: 1, needs: ['a mat'] },
    ],
    [
      'program',
      'Sleep in three weeks',
      'One habit less, one habit more',
      'bedroom',
      { weeks: 3, level: 1, price: 149 },
    ],
    ['text', 'A pause that works', 'What to do with four free minutes', 'terrace-lotus', {}],
    ['text', 'Sore, tired or ill?', 'When to train, and when to stay on the sofa', 'book', {}],
  ],
};
