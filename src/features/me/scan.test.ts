/*
 * Checks the arithmetic behind the scan page: verdicts and bar lengths, segment readings, which
 * scans enter the history, and how far apart its lines are drawn.
 */
import { pastScans, reachOf, readSegment, stackedHeights, verdictOf } from './scan';

// Below the range, 12 gives (1 - 6.5 / 6.5) / 3 = 0; far above, 60 would give about 2.46 and is
// clamped to 1.
test.each([
  ['the lower limit', 18.5, 'normal', 1 / 3],
  ['the upper limit', 25, 'normal', 2 / 3],
  ['a range below', 12, 'under', 0],
  ['far above', 60, 'over', 1],
])('%s: where a bar ends, and what it means', (_name, value, verdict, reach) => {
  const range = { value, low: 18.5, high: 25 };
  expect(verdictOf(range)).toBe(verdict);
  expect(reachOf(range)).toBeCloseTo(reach);
});

// Both limits, 66 and 150, count as normal. A percentage that is no number gives no reading at
// all.
test.each([
  ['65.9', 'under'],
  ['66', 'normal'],
  ['150', 'normal'],
  ['150.1', 'over'],
  ['?', undefined],
])("%s per cent of a segment's reference", (percent, verdict) => {
  expect(readSegment({ FFMofTrunk: '23.2', 'FFM%ofTrunk': percent }, 'FFM', 'Trunk')?.verdict).toBe(verdict);
});

const series = (...values: [date: string, value: string | number][]) => ({
  id: 1,
  name: '',
  values: values.map(([date, value]) => ({ date, value })),
});

// February has no muscle value and March no readable fat value, so only January is left.
test('the history has the scans that all three series tell of', () => {
  const weight = series(['2026-01-05', '70.5'], ['2026-02-05', 70], ['2026-03-05', 69]);
  const muscle = series(['2026-01-05', 28], ['2026-03-05', 28.5]);
  const fat = series(['2026-01-05', 27], ['2026-02-05', 26], ['2026-03-05', '?']);
  expect(pastScans([weight, muscle, fat])).toEqual([{ date: '2026-01-05', values: [70.5, 28, 27] }]);
  expect(pastScans([weight, muscle])).toEqual([]);
});

// Known ids are put into the order of the lines; unknown ids keep the order of the answer.
test.each([
  ['with the ids that were asked for', [160, 184, 185], [70, 28, 27]],
  ['with others', [1, 2, 3], [27, 70, 28]],
])('series %s', (_name, ids, values) => {
  const history = [27, 70, 28].map((value, index) => ({ ...series(['2026-01-05', value]), id: ids[index] ?? 0 }));
  expect(pastScans(history)).toEqual([{ date: '2026-01-05', values }]);
});

// The second case has a largest spread of 13, so bands of 26. The narrowest gap is 26 - 12 = 14,
// against a room of 0.19 * 65 = 12.35.
test.each([
  ['a first scan', [[70, 28, 25]]],
  [
    'scans that differ',
    [
      [70, 28, 25],
      [62, 29, 31],
      [75, 27, 19],
    ],
  ],
])('the lines of %s leave room for the values between them', (_name, scans) => {
  const [weight = [], muscle = [], fat = []] = stackedHeights(scans.map((values) => ({ date: '2026-01-05', values })));
  const room = 0.19 * Math.max(...weight);
  expect(Math.min(...weight) - Math.max(...muscle)).toBeGreaterThan(room);
  expect(Math.min(...muscle) - Math.max(...fat)).toBeGreaterThan(room);
});
