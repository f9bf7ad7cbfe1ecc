/*
 * Feeds newsIn with whole messages as JSON text and checks what comes out. Small builders make the
 * events, and the first table compares only the named fields of the news. The second table holds
 * messages that must bring nothing at all.
 */
import { newsIn } from './news';

/**
 * The points of the second tier are the text '30', and the news must hold the number 30.
 */
const tiers = [
  { title: 'Warmed up' },
  {
    title: 'Centurion',
    rewards: [
      { currency: 'coin', amount: 5 },
      { currency: 'xp', amount: '30' },
    ],
  },
];
const currentMission = { title: 'Summer', icon: '/sun' };
/**
 * The amount is 2, so objective(1) is still under way and objective(2) is reached. With opt_in it
 * brings no card even when reached.
 */
const objective = (progress: number, opt_in?: boolean) => ({
  type: 'mission_objective_progressed',
  objective: { title: 'Run twice', amount: 2, userState: { progress }, customFields: { opt_in } },
});
const completed = (missionNumber: number) => ({ type: 'mission_completed', mission: { missionNumber } });
const mission = (...updates: object[]) => ({ type: 'mission_update', updates, state: { currentMission } });
/**
 * Puts another update first, so the completed one has to be found by its type. `tier` counts from
 * 1: 2 is Centurion, and 3 is past the end of the list.
 */
const achievement = (tier: unknown) => ({
  type: 'achievement_update',
  updates: [{ type: 'other' }, { type: 'achievement_tier_completed', tier }],
  state: { tiers },
});
const state = {
  id: 's1',
  title: 'Daily',
  icon: null,
  amount: 3,
  contextRule: { unit: 'day' },
  userState: { streak: 4 },
};
const streak = { id: 's1', icon: null, amount: 3, streak: 4 };

// Arrays must match in length even with toMatchObject, so `cards: []` stands for no card at all.
test.each<[name: string, event: unknown, news: object]>([
  [
    'a tier with its points',
    achievement(2),
    { hasNewAchievement: true, cards: [{ title: 'Centurion', xpReward: 30 }] },
  ],
  ['a tier without any', achievement(1), { cards: [{ title: 'Warmed up', xpReward: 0 }] }],
  ['a tier that is not there', achievement(3), { hasNewAchievement: true, cards: undefined }],
  ['an achievement under way', { ...achievement(1), updates: [] }, { hasNewAchievement: false }],
  ['the joining of a challenge', mission(completed(1), objective(2, true)), { cards: [] }],
  [
    'a challenge and its last part',
    mission(objective(1), objective(2), completed(2)),
    {
      cards: [
        { type: 'mission', title: 'Summer' },
        { type: 'missionPart', subTitle: 'Run twice' },
      ],
    },
  ],
  ['points', { type: 'progression_update', updates: [{ points: 20 }] }, { points: 20 }],
  ['no points', { type: 'progression_update', updates: [] }, { points: undefined }],
  ['a streak under way', { type: 'streak_update', updates: [], state }, { streak, cards: [] }],
  [
    'a longer streak',
    { type: 'streak_update', updates: [{ type: 'streak_iteration_completed' }], state },
    { streak, cards: [{ type: 'streak_iteration_complete', title: 'Daily', streak: 4, unit: 'day' }] },
  ],
])('%s', (_name, event, news) => expect(newsIn(JSON.stringify(event))).toMatchObject(news));

// Plain objects inherit the name 'constructor', which must not pass for a known type. The last
// message lacks its state.
test.each(['no JSON', 'null', '[]', '{"type":"constructor"}', '{"type":"mission_update","updates":[{}]}'])(
  '%s brings nothing',
  (message) => expect(newsIn(message)).toEqual({}),
);
