import type { ProductKind } from '@/api/shop/records';
import type { Cover } from './covers';

type Extras = {
  /** For a workout. */
  minutes?: number;
  weeks?: number;
  /** 1 is light. */
  level?: 1 | 2 | 3;
  needs?: readonly (keyof typeof equipment)[];
  /** In kronor; without one it is free. */
  price?: number;
  /** For a bootcamp: the days from today on which it starts and ends. */
  days?: readonly [start: number, end: number];
  isNew?: true;
};

export type ProductLine = readonly [kind: ProductKind, name: string, slogan: string, cover: Cover, extras: Extras];

export interface Channel {
  name: string;
  tagline: string;
  about: string;
  coach: readonly [firstname: string, lastname: string, gender: 'female' | 'male', presentation: string];
  topic: keyof typeof topics;
  colors: readonly [top: string, bottom: string];
  products: readonly ProductLine[];
}

/** What shops sort by, with the tags that their products carry: a kind of training, a target, and where it can be done. */
export const topics = {
  Strength: [6, 716, 402],
  'Cardio & intervals': [7, 736, 710, 401, 400],
  'Yoga & mobility': [729, 816, 400],
  'Core & balance': [817, 2, 400, 402],
  'Food & recovery': [816, 710, 400],
} as const;

export const tagNames: Partial<Record<number, string>> = {
  2: 'Get stronger',
  6: 'Strength',
  7: 'Cardio',
  400: 'Home',
  401: 'Outside',
  402: 'The gym',
  710: 'Get in shape',
  716: 'Build muscles',
  729: 'Yoga',
  736: 'HIIT',
  816: 'Flexibility',
  817: 'Core',
};

export const equipment = {
  'a barbell': 31,
  dumbbells: 32,
  'a kettlebell': 33,
  'a mat': 34,
  'a resistance band': 35,
  'running shoes': 36,
  'a racket': 37,
} as const;

/** In the order of their ids, which are counted from 1. */
export const channels: readonly Channel[] = [
  {
    name: 'Harbour Studio',
    tagline: 'Small groups, big lifts, and a view of the water',
    about:
      'We are a studio of four rooms and one rule: nobody trains alone. What we coach on the floor, we also coach here, with the same plans and the same people behind them.',
    coach: [
      'Nora',
      'Falk',
      'female',
      'I have coached beginners for eleven years, and still learn something every week.',
    ],
    topic: 'Strength',
    colors: ['#123C5A', '#0C2436'],
    products: [
      ['workout', 'Twenty-minute burn', 'Work hard while the clock runs', 'swing', { minutes: 20, level: 2 }],
      ['grouptraining', 'Morning circuit', 'Roll out a mat and press play', 'climber', { minutes: 15, level: 1 }],
      ['program', 'Strong in eight weeks', 'Three sessions a week, and a coach', 'squat', { weeks: 8, level: 2 }],
      [
        'workout',
        'The first five lifts',
        'Everything that a gym can teach you, in one session',
        'hinge',
        { minutes: 45, level: 1, needs: ['a barbell'], isNew: true },
      ],
      [
        'grouptraining',
        'Harbour circuit',
        'Our Tuesday class, filmed from the front row',
        'swing',
        { minutes: 35, level: 2, needs: ['a kettlebell', 'a mat'] },
      ],
      [
        'program',
        'Strong in twelve weeks',
        'Three sessions a week, and a plan that grows with you',
        'squat',
        { weeks: 12, level: 2, needs: ['a barbell', 'dumbbells'], price: 495 },
      ],
      [
        'course',
        'Harbour bootcamp',
        'Six weeks outdoors, whatever the weather says',
        'lunge',
        { days: [1, 43], level: 2, needs: ['a mat'] },
      ],
      [
        'ptonline',
        'A coach in your pocket',
        'Your own plan, checked by Nora every week',
        'press',
        { weeks: 12, price: 690 },
      ],
    ],
  },
  {
    name: 'Spring Reset',
    tagline: 'Come back to training, one easy week at a time',
    about: 'For everyone who has had a winter. No tests, no shame: we start where you are.',
    coach: ['Elias', 'Sund', 'male', 'Physiotherapist, and slow runner by conviction.'],
    topic: 'Cardio & intervals',
    colors: ['#3E6B5A', '#1F3B31'],
    products: [
      [
        'workout',
        'Walk, jog, walk',
        'The softest way back to running',
        'trail',
        { minutes: 30, level: 1, needs: ['running shoes'] },
      ],
      [
        'workout',
        'Wake up the legs',
        'Ten minutes between the coffee and the door',
        'squat',
        { minutes: 10, level: 1 },
      ],
      [
        'program',
        'Spring reset',
        'Four weeks from the sofa to five kilometres',
        'trail',
        { weeks: 4, level: 1, needs: ['running shoes'], isNew: true },
      ],
      ['text', 'Why easy weeks work', 'What happens in your body when you hold back', 'calm', {}],
      [
        'course',
        'Reset together',
        'A group, a chat and a start date that you can keep',
        'climber',
        { days: [6, 34], level: 1 },
      ],
    ],
  },
  {
    name: 'The Iron Room',
    tagline: 'Barbells, patience and good music',
    about: 'Plans for those who like to write numbers in a book, and to see them rise.',
    coach: ['Viktor', 'Lund', 'male', 'Powerlifter since 1998. I count in fives.'],
    topic: 'Strength',
    colors: ['#3A2E2A', '#171210'],
    products: [
      [
        'workout',
        'Heavy singles',
        'Work up to one good repetition, and then go home',
        'hinge',
        { minutes: 60, level: 3, needs: ['a barbell'] },
      ],
      [
        'workout',
        'Bench and back',
        'A press for every pull, and a pull for every press',
        'row',
        { minutes: 50, level: 2, needs: ['a barbell', 'dumbbells'] },
      ],
      [
        'workout',
        'Arms, finally',
        'Thirty minutes that you have earned',
        'curl',
        { minutes: 30, level: 2, needs: ['dumbbells'] },
      ],
      [
        'program',
        'Five by five',
        'The oldest plan in the book, coached set by set',
        'squat',
        { weeks: 10, level: 2, needs: ['a barbell'], price: 349 },
      ],
      ['text', 'How to fail a squat', 'Safety pins, and three ways out from under the bar', 'book', { price: 49 }],
    ],
  },
  {
    name: 'Run Further',
    tagline: 'From the first five kilometres to the start line',
    about: 'Running plans by people who get up before the sun, so that you do not have to.',
    coach: ['Emilia', 'Strand', 'female', 'Nine marathons, of which two were fun.'],
    topic: 'Cardio & intervals',
    colors: ['#A5543A', '#5E2C1C'],
    products: [
      [
        'workout',
        'Six times three minutes',
        'The interval session that changes your ten-kilometre time',
        'trail',
        { minutes: 48, level: 3, needs: ['running shoes'] },
      ],
      [
        'workout',
        'Strides and drills',
        'Run lighter with eight small exercises',
        'climber',
        { minutes: 20, level: 1, needs: ['running shoes'] },
      ],
      [
        'program',
        'Ten kilometres under the hour',
        'Eight weeks, three runs a week',
        'trail',
        { weeks: 8, level: 2, needs: ['running shoes'], price: 249 },
      ],
      [
        'program',
        'Half marathon',
        'Twelve weeks that end with a medal',
        'trail',
        { weeks: 12, level: 3, needs: ['running shoes'], price: 399 },
      ],
      [
        'course',
        'Autumn trail camp',
        'Hills, mud and a sauna at the end',
        'trail',
        { days: [20, 62], level: 3, needs: ['running shoes'], price: 895 },
      ],
    ],
  },
  {
    name: 'Mat & Breath',
    tagline: 'Yoga for people who sit too much',
    about: 'Calm classes without incense. Bring a mat, or a carpet that you like.',
    coach: ['Asha', 'Pillai', 'female', 'I came to yoga with a bad back, and stayed for the quiet.'],
    topic: 'Yoga & mobility',
    colors: ['#55597F', '#2C2F4A'],
    products: [
      [
        'workout',
        'Morning flow',
        'Fifteen minutes before the first message',
        'calm',
        { minutes: 15, level: 1, needs: ['a mat'] },
      ],
      [
        'workout',
        'Hips and hamstrings',
        'For runners, cyclists and everyone with a chair',
        'bridge',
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
        'plank',
        { weeks: 4, level: 1, needs: ['a mat'] },
      ],
      ['ptonline', 'Private yoga', 'A practice that is made for your body', 'calm', { weeks: 4, price: 590 }],
    ],
  },
  {
    name: 'Twenty Minutes',
    tagline: 'No equipment, no excuses, no neighbours woken',
    about: 'Every session here ends after twenty minutes at most. That is the whole idea.',
    coach: ['Leo', 'Marchetti', 'male', 'Father of twins. I know what a quarter of an hour is worth.'],
    topic: 'Cardio & intervals',
    colors: ['#97505E', '#522A33'],
    products: [
      ['workout', 'Quiet cardio', 'Not one jump, and still out of breath', 'climber', { minutes: 15, level: 2 }],
      ['workout', 'Press-up ladder', 'Up to ten and down again', 'pushup', { minutes: 12, level: 3 }],
      ['workout', 'Living-room legs', 'Lunges, squats and a wall', 'lunge', { minutes: 20, level: 2 }],
      [
        'grouptraining',
        'Friday sweat',
        'Fifteen minutes with Leo and a very loud playlist',
        'climber',
        { minutes: 15, level: 3, isNew: true },
      ],
      ['program', 'Twenty by twenty', 'Twenty days of twenty minutes', 'pushup', { weeks: 3, level: 2, price: 99 }],
    ],
  },
  {
    name: 'Padel Lab',
    tagline: 'Win the next point, and the one after',
    about: 'Strength, footwork and nerves for padel players of every level.',
    coach: ['Carlos', 'Vega', 'male', 'Played on the tour for six years, and coached for ten.'],
    topic: 'Core & balance',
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
        'press',
        { minutes: 10, level: 1, needs: ['a resistance band'] },
      ],
      [
        'program',
        'Off-season strength',
        'Six weeks for a harder smash',
        'court',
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
  },
  {
    name: 'Strong Mothers',
    tagline: 'Back to training after a birth, safely',
    about: 'Made by midwives and coaches. Ask your own before you start, and begin with the first program.',
    coach: ['Hanna', 'Wikström', 'female', 'Midwife, coach, and mother of three.'],
    topic: 'Core & balance',
    colors: ['#B5654A', '#6B3322'],
    products: [
      [
        'workout',
        'Find your core',
        'Breath, pelvic floor and a little patience',
        'bridge',
        { minutes: 12, level: 1, needs: ['a mat'] },
      ],
      ['workout', 'Pram intervals', 'A walk with hills, and songs if needed', 'trail', { minutes: 35, level: 1 }],
      [
        'program',
        'The first twelve weeks',
        'From breathing exercises to your first light weights',
        'bridge',
        { weeks: 12, level: 1, needs: ['a mat', 'a resistance band'] },
      ],
      ['text', 'What a belly needs', 'Questions that nobody answers at the check-up', 'book', {}],
      ['course', 'Mothers in the park', 'Prams welcome, crying allowed', 'lunge', { days: [-60, -5], level: 1 }],
    ],
  },
  {
    name: 'Desk to Deadlift',
    tagline: 'Training for people with calendars',
    about: 'Two sessions a week, planned around your meetings.',
    coach: ['Tim', 'Okafor', 'male', 'Former consultant. My back made me change jobs.'],
    topic: 'Strength',
    colors: ['#24508C', '#122B4E'],
    products: [
      [
        'workout',
        'Lunch-break strength',
        'Four exercises, three rounds, back at two',
        'row',
        { minutes: 30, level: 1, needs: ['dumbbells'] },
      ],
      [
        'workout',
        'Undo the chair',
        'Open what eight hours of sitting have closed',
        'bridge',
        { minutes: 10, level: 1 },
      ],
      [
        'program',
        'Two days a week',
        'The least that works, done well',
        'hinge',
        { weeks: 8, level: 1, needs: ['a barbell', 'dumbbells'] },
      ],
      ['text', 'Sit better, then stand up', 'Five changes to your desk that cost nothing', 'book', {}],
      [
        'ptonline',
        'Coached around your calendar',
        'Tim plans your week every Sunday evening',
        'row',
        { weeks: 12, price: 890 },
      ],
    ],
  },
  {
    name: 'Kettle Club',
    tagline: 'One bell is a whole gym',
    about: 'Swings, cleans and snatches, from the first grip to the hundredth repetition.',
    coach: ['Freya', 'Dahl', 'female', 'I once carried a kettlebell up a mountain. Do not.'],
    topic: 'Strength',
    colors: ['#94692F', '#523917'],
    products: [
      [
        'workout',
        'One hundred swings',
        'Ten sets of ten, and a big glass of water',
        'swing',
        { minutes: 15, level: 2, needs: ['a kettlebell'] },
      ],
      [
        'workout',
        'The long set',
        'Ten minutes without putting it down',
        'swing',
        { minutes: 18, level: 3, needs: ['a kettlebell'] },
      ],
      [
        'grouptraining',
        'Club night',
        'The whole body with one bell, together',
        'swing',
        { minutes: 40, level: 2, needs: ['a kettlebell'], price: 79 },
      ],
      [
        'program',
        'Bell basics',
        'Learn the six lifts in four weeks',
        'press',
        { weeks: 4, level: 1, needs: ['a kettlebell'] },
      ],
      [
        'course',
        'Thirty days of swings',
        'A few minutes every day, and a group that notices',
        'swing',
        { days: [3, 33], level: 2, needs: ['a kettlebell'] },
      ],
    ],
  },
  {
    name: 'Eat to Train',
    tagline: 'Real food for real weeks',
    about: 'Recipes and plain advice from a dietitian who also likes cake.',
    coach: ['Clara', 'Neumann', 'female', 'Dietitian. I have never forbidden anyone anything.'],
    topic: 'Food & recovery',
    colors: ['#587048', '#2F3D26'],
    products: [
      ['text', 'Ten breakfasts', 'Ready in ten minutes, and enough until noon', 'bowl', {}],
      ['text', 'Protein without powder', 'What to put on the plate after training', 'bowl', { price: 39 }],
      ['text', 'The Sunday pot', 'Cook once, eat four times', 'bowl', { isNew: true }],
      [
        'program',
        'Four better weeks',
        'One small change at the table every week',
        'bowl',
        { weeks: 4, level: 1, price: 199 },
      ],
      [
        'ptonline',
        'Your own dietitian',
        'Send your questions, and get answers that fit your life',
        'bowl',
        { weeks: 8, price: 790 },
      ],
    ],
  },
  {
    name: 'Trail Mates',
    tagline: 'Longer days in the hills',
    about: 'Hiking and trail running, with legs that still work on Monday.',
    coach: ['Mikkel', 'Holm', 'male', 'Mountain guide, and owner of too many shoes.'],
    topic: 'Cardio & intervals',
    colors: ['#3D6B6B', '#1C3838'],
    products: [
      [
        'workout',
        'Stairs for summits',
        'Find a staircase, and climb a mountain on it',
        'trail',
        { minutes: 40, level: 2 },
      ],
      [
        'workout',
        'Downhill legs',
        'Slow lunges against sore thighs',
        'lunge',
        { minutes: 25, level: 2, needs: ['dumbbells'] },
      ],
      [
        'program',
        'Ready for the hut tour',
        'Ten weeks, until the pack feels light',
        'trail',
        { weeks: 10, level: 2, price: 279 },
      ],
      ['text', 'Pack for a long day', 'What comes along, and what stays at home', 'trail', {}],
      ['course', 'Sunrise hikes', 'Six Sundays, six hills, one thermos', 'trail', { days: [12, 54], level: 1 }],
    ],
  },
  {
    name: 'Core Matters',
    tagline: 'The middle holds everything together',
    about: 'Short sessions for a trunk that carries you through everything else.',
    coach: ['Yuki', 'Tanaka', 'female', 'Dancer, then Pilates teacher. Still pointing my toes.'],
    topic: 'Core & balance',
    colors: ['#74586B', '#3E2E39'],
    products: [
      ['workout', 'Plank variations', 'Eight ways to shake', 'plank', { minutes: 15, level: 2, needs: ['a mat'] }],
      [
        'workout',
        'Pilates hour',
        'Slow, precise, and harder than it looks',
        'bridge',
        { minutes: 65, level: 2, needs: ['a mat'] },
      ],
      ['workout', 'Balance on one leg', 'Better ankles in a quarter of an hour', 'lunge', { minutes: 15, level: 1 }],
      [
        'program',
        'Core in six weeks',
        'Three short sessions a week',
        'plank',
        { weeks: 6, level: 2, needs: ['a mat'] },
      ],
      ['grouptraining', 'Mat class', 'Yuki counts, you hold', 'plank', { minutes: 30, level: 2, needs: ['a mat'] }],
    ],
  },
  {
    name: 'Sixty Plus',
    tagline: 'Stronger at seventy than at fifty',
    about: 'Strength and balance for the years that you want to enjoy.',
    coach: ['Birgit', 'Olsson', 'female', 'I began to lift at sixty-two. You have time.'],
    topic: 'Core & balance',
    colors: ['#A23B3B', '#571C1C'],
    products: [
      ['workout', 'Up from the chair', 'The exercise that keeps you independent', 'squat', { minutes: 12, level: 1 }],
      ['workout', 'Steady on your feet', 'Balance, beside a kitchen counter', 'lunge', { minutes: 14, level: 1 }],
      [
        'program',
        'Lift at any age',
        'Light weights first, then less light ones',
        'curl',
        { weeks: 8, level: 1, needs: ['dumbbells'] },
      ],
      ['text', 'Bones like weights', 'Why your skeleton wants you to carry things', 'book', {}],
      [
        'course',
        'Coffee and kettlebells',
        'Tuesdays and Thursdays at ten',
        'swing',
        { days: [-21, 7], level: 1, needs: ['a kettlebell'] },
      ],
    ],
  },
  {
    name: 'Ski Fit',
    tagline: 'Ready when the snow is',
    about: 'Legs, lungs and balance for downhill and cross-country.',
    coach: ['Anders', 'Moen', 'male', 'Grew up on skis. Summers make me nervous.'],
    topic: 'Cardio & intervals',
    colors: ['#2B6CB0', '#153A62'],
    products: [
      ['workout', 'Wall sits and worse', 'Thighs for a whole day on the slope', 'squat', { minutes: 22, level: 3 }],
      [
        'workout',
        'Double poling, dry',
        'A band, a door and no snow at all',
        'row',
        { minutes: 30, level: 2, needs: ['a resistance band'] },
      ],
      [
        'program',
        'Eight weeks to the first lift',
        'Start in October, ski in December',
        'squat',
        { weeks: 8, level: 2, price: 249 },
      ],
      ['text', 'How to wax in your kitchen', 'And how to get it off the floor again', 'book', { price: 29 }],
      [
        'course',
        'Dry-land camp',
        'Roller skis, hills and cinnamon buns',
        'trail',
        { days: [30, 72], level: 3, price: 1195 },
      ],
    ],
  },
  {
    name: 'Quiet Mind',
    tagline: 'Rest is training too',
    about: 'Breathing, sleep and short pauses that fit between two meetings.',
    coach: ['Lena', 'Vogel', 'female', 'Psychologist. I turn my phone off at eight.'],
    topic: 'Food & recovery',
    colors: ['#31708E', '#173A4B'],
    products: [
      ['workout', 'Breathe out longer', 'Five minutes that slow your heart', 'calm', { minutes: 5, level: 1 }],
      ['workout', 'Body scan', 'Lie down, and leave it at that', 'calm', { minutes: 20, level: 1, needs: ['a mat'] }],
      ['program', 'Sleep in three weeks', 'One habit less, one habit more', 'calm', { weeks: 3, level: 1, price: 149 }],
      ['text', 'A pause that works', 'What to do with four free minutes', 'calm', {}],
      ['text', 'Sore, tired or ill?', 'When to train, and when to stay on the sofa', 'book', {}],
    ],
  },
];
