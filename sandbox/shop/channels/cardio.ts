/*
 * Five demo channels for running, hiking, skiing and short home sessions, all under the topic
 * 'Cardio & intervals'. They are constants that demoChannels.ts gathers into `channels`, mixed
 * with those of the sibling modules. Courses give their dates as day offsets from today instead of
 * calendar dates, so the demo does not age: a course that lies ahead stays ahead whenever the data
 * is used.
 */
import type { Channel } from '../demoChannels';

/**
 * Second in `channels`, and free throughout, since no line has a price. The course has days [6,
 * 34]: it starts six days from today and lasts 34 - 6 = 28 days, the same four weeks as the
 * program beside it. Whoever moves one offset has to move the other to keep that length.
 */
export const springReset: Channel = {
  name: 'Spring Reset',
  tagline: 'Come back to training, one easy week at a time',
  about: 'For everyone who has had a winter. No tests, no shame: we start where you are.',
  coach: ['Elias', 'Sund', 'male', 'Physiotherapist, and slow runner by conviction.'],
  topic: 'Cardio & intervals',
  scene: 'meadow-walk',
  colors: ['#3E6B5A', '#1F3B31'],
  products: [
    [
      'workout',
      'Walk, jog, walk',
      'The softest way back to running',
      'park',
      { minutes: 30, level: 1, needs: ['running shoes'] },
    ],
    ['workout', 'Wake up the legs', 'Between the coffee and the door', 'counter-squat', { minutes: 10, level: 1 }],
    [
      'program',
      'Spring reset',
      'Four weeks from the sofa to five kilometres',
      'meadow-run',
      { weeks: 4, level: 1, needs: ['running shoes'], isNew: true },
    ],
    ['text', 'Why easy weeks work', 'What happens in your body when you hold back', 'lake', {}],
    [
      'course',
      'Reset together',
      'A group, a chat and a start date that you can keep',
      'together',
      { days: [6, 34], level: 1 },
    ],
  ],
};

/**
 * Every line needs 'running shoes', which `equipment` maps to 36. The two workouts are free, and
 * the longer plans cost: 249 for eight weeks, 399 for twelve. The camp runs from day 20 to day 62,
 * which is 42 days or six weeks.
 */
export const runFurther: Channel = {
  name: 'Run Further',
  tagline: 'From the first five kilometres to the start line',
  about: 'Running plans by people who get up before the sun, so that you do not have to.',
  coach: ['Emilia', 'Strand', 'female', 'Nine marathons, of which two were fun.'],
  topic: 'Cardio & intervals',
  scene: 'quay-run',
  colors: ['#A5543A', '#5E2C1C'],
  products: [
    [
      'workout',
      'Six times three minutes',
      'The interval session that changes your ten-kilometre time',
      'track-run',
      { minutes: 48, level: 3, needs: ['running shoes'] },
    ],
    [
      'workout',
      'Strides and drills',
      'Run lighter with eight small exercises',
      'roof-jump',
      { minutes: 20, level: 1, needs: ['running shoes'] },
    ],
    [
      'program',
      'Ten kilometres under the hour',
      'Eight weeks, three runs a week',
      'street',
      { weeks: 8, level: 2, needs: ['running shoes'], price: 249 },
    ],
    [
      'program',
      'Half marathon',
      'Twelve weeks that end with a medal',
      'beach-run',
      { weeks: 12, level: 3, needs: ['running shoes'], price: 399 },
    ],
    [
      'course',
      'Autumn trail camp',
      'Hills, mud and a sauna at the end',
      'forest',
      { days: [20, 62], level: 3, needs: ['running shoes'], price: 895 },
    ],
  ],
};

/**
 * The about text promises twenty minutes at most, and the sessions keep to it with 15, 12, 20 and
 * 15; a longer one would make that text untrue. The program counts in weeks, so its twenty days
 * are given as 3. `isNew` can only be true, so a product that is no longer new loses the key
 * instead of getting false.
 */
export const twentyMinutes: Channel = {
  name: 'Twenty Minutes',
  tagline: 'No equipment, no excuses, no neighbours woken',
  about: 'Every session here ends after twenty minutes at most. That is the whole idea.',
  coach: ['Leo', 'Marchetti', 'male', 'Father of twins. I know what a quarter of an hour is worth.'],
  topic: 'Cardio & intervals',
  scene: 'lounge-jack',
  colors: ['#97505E', '#522A33'],
  products: [
    ['workout', 'Quiet cardio', 'Not one jump, and still out of breath', 'lounge-climber', { minutes: 15, level: 2 }],
    ['workout', 'Press-up ladder', 'Up to ten and down again', 'roof-pushup', { minutes: 12, level: 3 }],
    [
      'workout',
      'Living-room legs',
      'Lunges, squats and a wall',
      'lounge-lunge',
      { minutes: 20, level: 2, isNew: true },
    ],
    [
      'grouptraining',
      'Friday sweat',
      'Fifteen minutes with Leo and a very loud playlist',
      'club-jack',
      { minutes: 15, level: 3, isNew: true },
    ],
    [
      'program',
      'Twenty by twenty',
      'Twenty days of twenty minutes',
      'poolside-pushup',
      { weeks: 3, level: 2, price: 99 },
    ],
  ],
};

/**
 * The hikes run from day 12 to day 54, and those 42 days are the six weeks that the slogan's six
 * Sundays ask for. Stairs for summits has no `needs`, and `equipment` has no key for a staircase,
 * so only the slogan can tell of it. A new kind of gear has to be added there before a line can
 * name it.
 */
export const trailMates: Channel = {
  name: 'Trail Mates',
  tagline: 'Longer days in the hills',
  about: 'Hiking and trail running, with legs that still work on Monday.',
  coach: ['Mikkel', 'Holm', 'male', 'Mountain guide, and owner of too many shoes.'],
  topic: 'Cardio & intervals',
  scene: 'hills',
  colors: ['#3D6B6B', '#1C3838'],
  products: [
    [
      'workout',
      'Stairs for summits',
      'Find a staircase, and climb a mountain on it',
      'roof-stepup',
      { minutes: 40, level: 2 },
    ],
    [
      'workout',
      'Downhill legs',
      'Slow lunges against sore thighs',
      'summit-lunge',
      { minutes: 25, level: 2, needs: ['dumbbells'] },
    ],
    [
      'program',
      'Ready for the hut tour',
      'Ten weeks, until the pack feels light',
      'summit-walk',
      { weeks: 10, level: 2, price: 279 },
    ],
    ['text', 'Pack for a long day', 'What comes along, and what stays at home', 'towel', {}],
    ['course', 'Sunrise hikes', 'Six Sundays, six hills, one thermos', 'lake', { days: [12, 54], level: 1 }],
  ],
};

/**
 * The camp starts 30 days from today and ends on day 72, again 42 days. Those offsets move with
 * the calendar, while the months in the program's slogan are fixed text and do not. A text can
 * cost something too: the one on waxing has a price of 29, and without that key it would be free.
 */
export const skiFit: Channel = {
  name: 'Ski Fit',
  tagline: 'Ready when the snow is',
  about: 'Legs, lungs and balance for downhill and cross-country.',
  coach: ['Anders', 'Moen', 'male', 'Grew up on skis. Summers make me nervous.'],
  topic: 'Cardio & intervals',
  scene: 'snow-run',
  colors: ['#2B6CB0', '#153A62'],
  products: [
    [
      'workout',
      'Wall sits and worse',
      'Thighs for a whole day on the slope',
      'chalet-squat',
      { minutes: 22, level: 3 },
    ],
    [
      'workout',
      'Double poling, dry',
      'A band, a door and no snow at all',
      'garage-row',
      { minutes: 30, level: 2, needs: ['a resistance band'] },
    ],
    [
      'program',
      'Eight weeks to the first lift',
      'Start in October, ski in December',
      'summit-squat',
      { weeks: 8, level: 2, price: 249 },
    ],
    ['text', 'How to wax in your kitchen', 'And how to get it off the floor again', 'book', { price: 29 }],
    [
      'course',
      'Dry-land camp',
      'Roller skis, hills and cinnamon buns',
      'ride',
      { days: [30, 72], level: 3, price: 1195 },
    ],
  ],
};
