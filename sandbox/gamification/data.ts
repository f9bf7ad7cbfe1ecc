import type { AchievementRecord, MissionRecord, OwnedReward, TutorialRecord } from '@/api/gamification/records';
import { badge } from './pictures';

/** The title, the badge, what is counted, how far the demo member has come, and the tiers. */
const ladders = [
  ['Regular', 'dumbbell', 'workouts', 38, { 'Warmed up': 10, 'Creature of habit': 50, Centurion: 100 }],
  ['Explorer', 'mountain', 'kilometres', 164, { 'Out the door': 25, 'Long way round': 200 }],
  ['First steps', 'star', 'days in the app', 7, { 'One week in': 7 }],
  ['On fire', 'flame', 'weeks in a row', 5, { 'Three in a row': 3, Unstoppable: 12 }],
  ['Good sport', 'heart', 'boosts given', 9, { Cheerleader: 25 }],
] as const;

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

export const mission: MissionRecord = {
  missionNumber: 1,
  objectives: [
    { title: 'Log a workout', amount: 1, completed: true },
    { title: 'Plan two workouts', amount: 2, completed: false },
    { title: 'Boost three friends', amount: 3, completed: false },
  ],
};

export const tutorials: TutorialRecord[] = [
  { id: 1, title: 'Your diary', steps: [{ text: 'Everything that you log ends up here.' }] },
  { id: 2, title: 'Friends', steps: [{ text: 'Follow a friend to see their training.' }] },
];

export const rewards: OwnedReward[] = [
  {
    icon: badge('star'),
    zezo_shop_item: { title: 'A smoothie', description: 'Show the code at the desk.', code: 'SM-4821', is_used: false },
  },
];
