/*
 * Checks that weeks and activities agree on units, and how gym visits are added up and named.
 */
import { playEdition } from '@test/device';
import { activityTexts, weeksOf } from './meStatistics';

const weeks = [{ week: '19_2024', value: 10 }];

test('the weeks follow the unit of the member, as the activities below them do', () => {
  const distance = { weeks, max_week: 10 };
  expect(weeksOf({ distance }, 'distance', 'miles')).toEqual({
    weeks: [{ week: '19_2024', value: 6.2 }],
    max_week: 6.2,
  });
  expect(activityTexts({ name: 'Running', value: 10 }, 'distance', 'miles').amount).toBe('6.2 mi');
  expect(weeksOf({ distance }, 'minutes')).toBeUndefined();
  // 3590 seconds are 59 minutes and 50 seconds, which must round up to a full hour and not to 60
  // minutes.
  expect(activityTexts({ name: 'Running', value: 3590 }, 'minutes').amount).toMatch(/^1h\s00m$/);
});

test("Fendra's visits are counted together, and named", async () => {
  // The list of statistics is built as the module loads, so the edition is set before the import.
  playEdition('fendra');
  const fendra = await import('./meStatistics');
  expect(fendra.meStatistics().map(({ value }) => value)).toEqual(['minutes', 'workouts', 'distance', 'gym', 'steps']);
  // Without a `value` the counts are added: 2 + 1 + 1 = 4.
  const visits = { week: 19, classes: 2, gym_workouts: 1, pt_workouts: 1 };
  expect(fendra.weeksOf({ fendra_classes: { weeks: [visits], total: 4 } }, 'gym')?.max_week).toBe(4);
  // Here `value` wins over the counts, which would give 0.
  const counted = { week: 20, classes: 0, gym_workouts: 0, pt_workouts: 0, value: 3 };
  expect(fendra.weeksOf({ fendra_classes: { weeks: [visits, counted], total: 7 } }, 'gym')?.weeks).toEqual([
    { week: '19', value: 4 },
    { week: '20', value: 3 },
  ]);
  const names = ['classes', 'gym_workouts', 'sauna'].map(
    (name) => fendra.activityTexts({ name, value: 1 }, 'gym').name,
  );
  expect(names).toEqual(['Class', 'Gym', 'sauna']);
});
