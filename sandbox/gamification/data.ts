/*
 * Holds demo content for achievements, the map's mission, tutorials and owned rewards, as plain
 * records for other modules to import. The achievements are worked out on each call from one
 * table, where a row has a single figure that its tiers share; the rest are constants.
 */
import type { AchievementRecord, CurrentMissionRecord, OwnedReward, TutorialRecord } from '@/api/gamification/records';
import { photoOf } from '../media/addresses';
import { badge } from './pictures';

/** The title, the badge, what is counted, how far the demo member has come, and the tiers. */
const ladders = [
  ['Regular', 'dumbbell', 'workouts', 38, { 'Warmed up': 10, 'Creature of habit': 50, Centurion: 100 }],
  ['Explorer', 'mountain', 'kilometres', 164, { 'Out the door': 25, 'Long way round': 200 }],
  ['First steps', 'star', 'days in the app', 7, { 'One week in': 7 }],
  ['On fire', 'flame', 'weeks in a row', 9, { 'Three in a row': 3, Unstoppable: 12 }],
  ['Good sport', 'heart', 'boosts given', 9, { Cheerleader: 25 }],
] as const;

/**
 * Turns each ladder into one achievement, with its tiers in the order of the table. Progress stops
 * at the tier's own amount: 38 workouts show as 10 of 10, 38 of 50 and 38 of 100. The xp rises by
 * position, so these three give 100, 200 and 300. Without history the tiers still appear, at 0.
 */
export const achievementsOf = (hasHistory: boolean): AchievementRecord[] =>
  ladders.map(([title, picture, unit, done, tiers]) => ({
    title,
    icon: badge(picture),
    tiers: Object.entries(tiers).map(([tier, amount], index) => ({
      title: tier,
      description: `Reach ${amount} ${unit}.`,
      icon: badge(picture),
      amount,
      progress: hasHistory ? Math.min(done, amount) : 0,
      rewards: [{ currency: 'xp', amount: 100 * (index + 1) }],
    })),
  }));

/** The mission that the map shows. */
export const currentMission: CurrentMissionRecord = {
  missionNumber: 4,
  objectives: [
    { title: 'Log a workout', amount: 1, completed: 1, cta: 'training' },
    { title: 'Boost three friends', amount: 3, completed: 1, cta: 'social' },
    { title: 'Plan two workouts', amount: 2, completed: 1, cta: 'training' },
  ],
};

export const tutorials: TutorialRecord[] = [
  { id: 1, title: 'Your diary', steps: [{ text: 'Everything that you log ends up here.' }] },
  {
    id: 2,
    title: 'Friends',
    steps: [
      { text: 'Everything is easier together. Have a look at who is here.', element: 'friends' },
      { text: 'Follow a friend to see their training.', cta: 'social' },
    ],
  },
];

/**
 * One reward is unused and one is used, so both states can be seen.
 */
export const rewards: OwnedReward[] = [
  {
    icon: photoOf('smoothie'),
    zezo_shop_item: {
      title: 'A smoothie of your choice',
      description: 'Show the code at the desk. It holds for one smoothie, until the end of the year.',
      code: 'SM-4821',
      is_used: false,
    },
  },
  {
    icon: photoOf('towel'),
    zezo_shop_item: { title: 'A gym towel', description: 'Show the code at the desk.', code: 'TW-1077', is_used: true },
  },
];
