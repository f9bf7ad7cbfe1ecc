/*
 * Runs raw event data through readOlderEvent and then overlayNews, for a member on level 7. A row
 * names the event, its data and the fields that the news must hold. Where the news is undefined,
 * readOlderEvent itself must turn the event down.
 */
import { readOlderEvent } from '@/api/gamification/olderEvents';
import { sumOf } from '../rewards';
import { overlayNews } from './overlayNews';

/**
 * The coins stand between two entries in xp, so a sum has to pick by currency: 20 + 30 = 50
 * points, and 5 coins.
 */
const rewards = [
  { currency: 'xp', amount: 20 },
  { currency: 'coin', amount: 5 },
  { currency: 'xp', amount: 30 },
];
/**
 * The description is the platform's mark for a lacking translation, so `badge` expects none.
 */
const tiers = [{ title: 'Warmed up', icon: '/badge', description: 'MISSING_TRANSLATION' }];
const newState = { tiers, currentMission: { title: 'Summer' } };
/**
 * One above the 7 that the test passes in.
 */
const levelUp = { type: 'levelUp', level: 8, coinReward: 5 };
const badge = { title: 'Warmed up', badge: '/badge', description: undefined };

test('only rewards in xp are points', () => expect([sumOf(rewards, 'xp'), sumOf(undefined, 'xp')]).toEqual([50, 0]));

// A pointChange of '5' must arrive as a number. tierCompleted 2 finds nothing in a list of one
// tier, so there is no item, but the achievements are still to be reloaded.
test.each<[name: string, data: object, news: object | undefined]>([
  ['level', { xpGain: 20 }, { points: 20, reload: 'user' }],
  ['level', { xpGain: 20, levelUp: true }, { points: undefined, reload: 'user' }],
  ['character-stepProgressed', { update: { pointChange: '5' } }, { points: 5, reload: 'user' }],
  ['character-stepChanged', { update: { rewardsForStepChange: rewards } }, { item: levelUp, reload: 'user' }],
  ['character-stepChanged', {}, { item: { ...levelUp, coinReward: 0 } }],
  ['notification', { module: 'level', rewards }, { item: levelUp }],
  ['notification', { module: 'shop', rewards }, {}],
  [
    'achievement-tierCompleted',
    { update: { tierCompleted: 1, rewardsForCompletion: rewards }, newState },
    { item: { type: 'achievement', ...badge, xpReward: 50 }, reload: 'achievements' },
  ],
  [
    'achievement-tierCompleted',
    { update: { tierCompleted: 2 }, newState },
    { item: undefined, reload: 'achievements' },
  ],
  ['mission-missionCompleted', { newState, sourceEvents: [] }, { item: { type: 'mission', title: 'Summer' } }],
  ['mission-missionCompleted', { newState, sourceEvents: [{ eventType: 'opt_in' }] }, {}],
  ['mission-missionCompleted', {}, undefined],
  ['chat', {}, undefined],
])('%s %j', (name, data, news) => {
  const event = readOlderEvent(name, data);
  if (news) expect(event && overlayNews(event, 7)).toMatchObject(news);
  else expect(event).toBeUndefined();
});
