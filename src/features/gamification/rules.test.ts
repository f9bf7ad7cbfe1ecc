/*
 * Checks the rules for challenges, achievements, streaks and the map on plain records, without
 * rendering anything. The builders make these records from a few names and numbers, so a case can
 * be read from its own line.
 */
import type { MissionPathRecord } from '@/api/gamification/missions';
import type { AchievementRecord } from '@/api/gamification/records';
import { currentTier, earnedBadges, percentOf, sortedTiers } from './achievements';
import { mapRow } from './missionMap';
import { contentMission, filterOf, missionProgress } from './missions';
import { splitStreaks } from './streaks';

/**
 * Each number is the progress of one objective with an amount of 2. `undefined` gives an objective
 * without userState, and no numbers at all give a mission without objectives.
 */
const mission = (title: string, ...progress: (number | undefined)[]) => ({
  id: title,
  title,
  objectives: {
    items: progress.map((done, index) => ({
      id: `${title}${index}`,
      title: `${index}`,
      amount: 2,
      userState: done === undefined ? null : { progress: done },
    })),
  },
});
const path = (...items: ReturnType<typeof mission>[]): MissionPathRecord => ({ id: 'path', missions: { items } });

// The first of two missions is the joining: without progress in it the challenge is available, and
// from 1 on it is ongoing. A single mission gives 'other', unless completedAt is set, which goes
// before the rest.
test.each([
  ['available', path(mission('join', undefined), mission('content'))],
  ['available', path(mission('join'), mission('content'))],
  ['ongoing', path(mission('join', 1), mission('content'))],
  ['ongoing', path(mission('join', 2), mission('content'))],
  ['other', path(mission('content', 1))],
  ['completed', { ...path(mission('content', 2)), userState: { completedAt: '2026-03-02T10:00:00Z' } }],
])('a challenge is %s', (filter, record) => expect(filterOf(record)).toBe(filter));

test('a challenge is shown by the mission after joining, with the objectives that are reached', () => {
  // Against an amount of 2, the objectives with 2 and 3 are reached and those with 1 and without
  // progress are not, hence 2 of 4.
  const content = contentMission(path(mission('join', 1), mission('content', 2, 1, 3, undefined), mission('more')));
  expect(content?.title).toBe('content');
  expect(missionProgress(content)).toEqual({ progress: 2, total: 4 });
});

// 99.5 % must not round up to 100 before the goal is reached, while 12.5 % becomes 13. More than
// the amount stays at 100, and 0 of 0 is 0 instead of NaN.
test.each([
  [199, 200, 99],
  [200, 200, 100],
  [5, 3, 100],
  [1, 8, 13],
  [0, 0, 0],
])('%d of %d is %d %%', (progress, amount, percent) => expect(percentOf({ progress, amount })).toBe(percent));

const achievement = (name: string, ...tiers: [progress: number, amount: number][]): AchievementRecord => ({
  title: name,
  icon: `${name}.png`,
  tiers: tiers.map(([progress, amount], index) => {
    return { title: `${name}${index}`, description: '', progress, amount, rewards: [] };
  }),
});

test('tiers are listed up to the next one, and badges are those that are earned', () => {
  const achievements = [
    achievement('a', [2, 2], [4, 4], [1, 9], [9, 9]),
    achievement('b', [5, 100]),
    achievement('c', [0, 3], [0, 6]),
    achievement('d', [7, 4]),
  ];
  // Tiers under way come first, then c0, which is not begun, and the earned ones last. a3 is in
  // neither list although it has 9 of 9, because the unfinished a2 stands before it. c1 is left
  // out because c0 is the next one.
  expect(sortedTiers(achievements).map(({ title }) => title)).toEqual(['b0', 'a2', 'c0', 'a0', 'a1', 'd0']);
  expect(earnedBadges(achievements)).toMatchObject([{ title: 'a0', icon: 'a.png' }, { title: 'a1' }, { title: 'd0' }]);
});

test('a tier that the platform gives no progress for is the next one, not a finished one', () => {
  const begun = achievement('a', [2, 2], [0, 4], [0, 9]);
  // Every tier but the first loses its progress. The cast gets that gap past the type check.
  const tiers = begun.tiers.map((tier, index) => (index ? { ...tier, progress: undefined as never } : tier));
  expect(currentTier({ ...begun, tiers })).toMatchObject({ title: 'a1' });
});

test('a streak is ongoing when the member follows it', () => {
  const streaks = ['a', 'b', 'c'].map((id) => ({ id, title: id }));
  // The result keeps the order of `streaks`, not of `followed`, and 'gone' is dropped because no
  // streak has its id.
  const followed = [
    { id: 'c', master: true },
    { id: 'gone', master: false },
    { id: 'a', master: false },
  ];
  expect(splitStreaks(streaks, followed)).toMatchObject({
    ongoing: [
      { id: 'a', master: false },
      { id: 'c', master: true },
    ],
    available: [{ id: 'b', master: false }],
  });
});

// Rows 17 to 19 share a tile. Row 18 is mirrored, so 0.7 becomes 1 - 0.7 = 0.3. Row 19 is mirrored
// too, as it is compared with the tile before it and not with how that one was turned. In floating
// point the difference is not exactly 0.3, hence closeTo.
test.each([
  [0, 'mission_map_2', 0.6],
  [1, 'mission_map_1', 0.25],
  [2, 'mission_map_10', 0.4],
  [17, 'mission_map_4', 0.7],
  [18, 'mission_map_4', 0.3],
  [19, 'mission_map_4', 0.3],
])('row %d of the map is %s, passed at %d', (row, image, position) =>
  expect(mapRow(row)).toMatchObject({ image, position: expect.closeTo(position) }),
);
