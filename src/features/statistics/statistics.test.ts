/*
 * Checks the statistics calculations from date ranges to the texts on a chart. Most cases build a
 * series from a few buckets with the real measures, then read back its points, tips, axis names or
 * scale. Since units, rounding and labels are not mocked, a change in any of them can show up
 * here.
 */
import type { SeriesBucket, Span } from '@/api/statistics/records';
import { roundTo } from '@/lib/numbers';
import type { StatisticKey } from '@/resources/__base/config';
import { countsHours, getAxisMarks, getVerticalTicks } from './axes';
import { type ChartSeries, getDailyChartData, getFendraRawChartData, getRawChartData } from './chartData';
import { getAveragePerPeriod } from './figures';
import { getLoggedLine } from './loggedLine';
import { measureOf } from './measures';
import {
  definePeriodDuration,
  getBackPeriod,
  getCurrentPeriod,
  getDailyPeriodLabel,
  getNextPeriod,
  type PeriodView,
} from './periods';

/**
 * Fixed in the middle of a month, so that whole-month periods and those counted back from today
 * end on different days.
 */
const TODAY = '2024-05-15';

const range = (text: string) => {
  const [fromDate = '', toDate = ''] = text.split(' ');
  return { fromDate, toDate };
};

// Each row gives a type, its current range, the one before and the name of the earlier one.
// Stepping back and then forward must return to the start: from 29 February, `3m` has to reach 31
// May, not 29 May.
test.each<[Span, string, string, string]>([
  ['7d', '2024-05-08 2024-05-15', '2024-05-01 2024-05-08', '01 May - 08 May'],
  ['14d', '2024-05-01 2024-05-15', '2024-04-17 2024-05-01', '17 April - 01 May'],
  ['30d', '2024-04-15 2024-05-15', '2024-03-15 2024-04-15', '15 March - 15 April'],
  ['1m', '2024-05-01 2024-05-31', '2024-04-01 2024-04-30', 'April 2024'],
  ['3m', '2024-03-01 2024-05-31', '2023-12-01 2024-02-29', 'December 2023 - February 2024'],
  ['6m', '2023-12-01 2024-05-31', '2023-06-01 2023-11-30', 'June - November 2023'],
  ['12m', '2024-01-01 2024-12-31', '2023-01-01 2023-12-31', '2023'],
])('%s is %s, and before that %s', (type, current, before, name) => {
  expect(getCurrentPeriod(type, TODAY)).toEqual(range(current));
  expect(getBackPeriod(type, range(current))).toEqual(range(before));
  expect(getNextPeriod(type, range(before))).toEqual(range(current));
  expect(getDailyPeriodLabel(range(before), type)).toBe(name);
});

// The rows stand on the borders: a day short of three months is 0, three full months are 1,
// exactly twelve are still 1 and thirteen are 2. A range that ends before it starts has negative
// months and gives 0.
test.each([
  ['2024-01-15 2024-04-14', 0],
  ['2024-01-15 2024-04-15', 1],
  ['2023-01-01 2024-01-01', 1],
  ['2023-01-01 2024-02-01', 2],
  ['2024-05-15 2020-01-01', 0],
])('a custom period of %s has the length %d', (days, length) => {
  expect(definePeriodDuration(range(days))).toBe(length);
});

const units = { distance: 'miles', weight: 'stones' };
/**
 * Reads the tips of the first series only. A point without a label gives undefined.
 */
const tips = ({ chartData }: ChartSeries) => chartData[0]?.map(({ label }) => label?.().join(', '));
/**
 * Marks without a text become empty arrays, which flatMap drops, so only the names that are drawn
 * remain.
 */
const shown = (series: ChartSeries, view: PeriodView, statistic: 'distance' | 'weight') =>
  getAxisMarks(series, view, statistic).flatMap(({ text }) => text || []);

// The fraction is rounded off before grouping, so 68670.4 reads as 68,670.
test('the total of many steps is grouped like every other number', () => {
  expect(measureOf('steps', units).text(68670.4)).toBe('68,670');
});

test('a month of rides reads in miles wherever it shows', () => {
  const view = { type: '1m' } as const;
  const miles = measureOf('distance', units);
  const rides = Array.from(
    { length: 31 },
    (_, day): SeriesBucket => ({
      date: `2024-05-${String(day + 1).padStart(2, '0')}`,
      value: day === 6 ? 10 : 0,
    }),
  );
  // Index 6 is 7 May, and x counts from 1. Its 10 km are about 6.21 miles, shown as 6.2 in the
  // bar, the tip and the scale's unit alike. Days without a ride have no tip.
  const series = getRawChartData(rides, view, miles);
  expect(series.chartData[0]?.[6]).toMatchObject({ x: 7, y: 6.2 });
  expect(tips(series)?.[6]).toBe('Tue 07 May, 6.2 mi');
  expect(tips(series)?.[5]).toBeUndefined();
  expect(getVerticalTicks('distance', series, miles)).toMatchObject([{ text: '4 mi' }, { text: '8 mi' }]);
  expect(shown(series, view, 'distance')).toEqual(['1', '5', '10', '15', '20', '25', '31']);
});

test.each<[PeriodView, string[]]>([
  [{ type: '3m' }, ['w.18', 'w.19', 'w.20', 'w.21', 'w.22', 'w.23']],
  [{ type: '6m' }, ['may', 'jun']],
  [{ type: '6m', selectedIndicator: 1 }, ['Apr', 'May', 'May', 'May', 'May', 'Jun']],
  [{ type: 'custom', customMode: 0 }, ['w.18', 'w.23']],
])('weeks from the end of April on are named %j', (view, names) => {
  // Six weeks in a row from Monday 29 April, with an hour of training each. The same bars are
  // named by week or by month, depending on the view alone.
  const weeks = ['04-29', '05-06', '05-13', '05-20', '05-27', '06-03'].map((day, index) => ({
    value: 3600,
    period: `${18 + index}_2024`,
    period_start_date: `2024-${day}`,
  }));
  expect(shown(getRawChartData(weeks, view, measureOf('minutes_trained', units)), view, 'distance')).toEqual(names);
});

test('a year in weeks names the latest that has a bar, and others at even distances', () => {
  // Only the first 21 of 53 weeks have a value, so week 21 must be named. The other names lie ten
  // weeks apart on both sides of it.
  const weeks = Array.from({ length: 53 }, (_, index) => ({ value: index < 21 ? 3600 : 0, period: index + 1 }));
  const view = { type: '12m' } as const;
  const names = shown(getRawChartData(weeks, view, measureOf('workouts', units)), view, 'distance');
  expect(names).toEqual(['w.1', 'w.11', 'w.21', 'w.31', 'w.41', 'w.51']);
});

test('a weight holds until the next', () => {
  const stones = measureOf('weight', units);
  const view = { type: '30d' } as const;
  const weighings = [{ date: '2024-05-13', value: 80 }];
  // The 90 kg from before the period fill 12 May as 14.2 stones, and the 80 kg of 13 May hold from
  // then on as 12.6. The curve stops at x 4, which is TODAY, although the range runs until 17 May.
  const series = getDailyChartData(weighings, range('2024-05-12 2024-05-17'), view, stones, TODAY, 90);
  expect(series.chartData[0]?.map(({ x, y }) => [x, y])).toEqual([
    [1, 14.2],
    [2, 12.6],
    [3, 12.6],
    [4, 12.6],
  ]);
  // With no earlier weight the curve starts at the first weighing, not at the start of the range.
  const unknown = getDailyChartData(weighings, range('2024-05-12 2024-05-13'), view, stones, TODAY);
  expect(unknown.chartData[0]).toMatchObject([{ x: 2, y: 12.6 }]);
});

test('a curve runs smoothly through what was logged, and only a single value stays level', () => {
  const days = [90, 80, 80, 80, 80, 76, 82, 82].map((y, index) => ({ x: index + 1, y }));
  // Only days 2, 6 and 7 count as logged, so the level values of days 3 to 5 must not shape the
  // curve. It falls by 1 a day and then rises by 6, so it is level at day 6. A quarter of the way,
  // on day 3, it has fallen by about 1.19 from 80, which rounds to 78.8.
  const line = getLoggedLine(
    days,
    days.filter(({ x }) => x === 2 || x === 6 || x === 7),
  );
  const wholeDays = line.filter(({ x }) => Number.isInteger(x));
  expect(wholeDays.map(({ x, y }) => [x, roundTo(y, 1)])).toEqual([
    [2, 80],
    [3, 78.8],
    [4, 77.5],
    [5, 76.4],
    [6, 76],
    [7, 82],
  ]);
  // The chart draws between these anew, and would make a bend of its own where days are steep.
  expect(line.filter(({ x }) => x > 6 && x < 7).length).toBeGreaterThan(1);
  // A single logged day keeps the given days from there on, and none keeps them all.
  expect(getLoggedLine(days, days.slice(1, 2))).toEqual(days.slice(1));
  expect(getLoggedLine(days, [])).toEqual(days);
});

test.each<[PeriodView, string, string[]]>([
  [{ type: '14d' }, '2024-05-01 2024-05-15', ['1', '5', '10', '15']],
  [{ type: 'custom', customMode: 0 }, '2024-05-13 2024-05-15', ['13', '14', '15']],
  [{ type: 'custom', customMode: 0 }, '2024-04-08 2024-05-15', ['10', '20', '30', '10']],
])('the curve of %j from %s names the days %j', (view, days, names) => {
  const kilograms = measureOf('weight', {});
  // There are no weighings, so the level curve comes from the 64.1 kg before the period. The scale
  // must still have marks on both sides of that one height. In the longest range the last name,
  // 10, is 10 May.
  const series = getDailyChartData([], range(days), view, kilograms, TODAY, 64.1);
  expect(shown(series, view, 'weight')).toEqual(names);
  expect(getVerticalTicks('weight', series, kilograms).map(({ value }) => value)).toEqual([62, 64, 66]);
});

test.each([
  ['workouts', 1, '1 workout'],
  ['workouts', 4, '4 workouts'],
  ['steps', 8200, '8200 Steps'],
] as const)('the bar of %s says of %d: %s', (statistic, value, text) => {
  // The tip uses the text that names what is counted, in the singular for one workout.
  const series = getRawChartData([{ date: '2024-05-07', value }], { type: '1m' }, measureOf(statistic, units));
  expect(tips(series)).toEqual([`Tue 07 May, ${text}`]);
});

test('no figures make no scale and no average', () => {
  const none = getRawChartData([{ date: '2024-05-01', value: 0 }], { type: '1m' }, measureOf('minutes_trained', units));
  expect(getVerticalTicks('minutes_trained', none, measureOf('minutes_trained', units))).toEqual([]);
  expect(getAveragePerPeriod([{ value: 0 }], 0)).toBeUndefined();
  // Three of the four buckets have a value, so the total of 5 is divided by 3 and rounded to 1.67.
  expect(getAveragePerPeriod([{ value: 1 }, { value: 0 }, { value: 2 }, { value: 2 }], 5)).toBe(1.67);
});

test('a place tells which check-ins it counts, by days or by weeks', () => {
  const counts = { classes: 2, gym_workouts: 0, pt_workouts: 1 };
  const visits = { days: [{ date: '2024-05-07', ...counts }], weeks: [{ week: '19_2024', ...counts }] };
  // Each kind of check-in is a series of its own. The gym's count of 0 gives no label, while the
  // other two name their kind and number after the date line.
  const { chartData, tickLabels } = getFendraRawChartData(visits, 'week');
  expect(chartData.map(([point]) => point?.label?.()[1])).toEqual(['Classes: 2', undefined, 'PT-workouts: 1']);
  expect(tickLabels).toEqual(['w.19']);
  expect(getFendraRawChartData(visits, 'day').tickLabels).toEqual(['7']);
});

// In these rows the top mark lies above the value, so 8 workouts need a 12. Trained time is given
// in seconds: 35 minutes are marked in minutes, while 96 minutes are marked in hours.
test.each<[StatisticKey, number, string]>([
  ['check_ins', 1, '1 2'],
  ['workouts', 6, '4 8'],
  ['workouts', 8, '4 8 12'],
  ['steps', 14_600, '5k 10k 15k'],
  ['weight_lifted', 5285, '2000 kg 4000 kg 6000 kg'],
  ['minutes_trained', 35 * 60, '15m 30m 45m'],
  ['minutes_trained', 96 * 60, '1h 2h'],
  ['minutes_trained', 20.5 * 3600, '10h 20h 30h'],
])('the scale of %s up to %d reads %s', (statistic, value, texts) => {
  // Without units in the settings the weights read in kilograms.
  const measure = measureOf(statistic, {});
  const series = getRawChartData([{ date: '2024-05-07', value }], { type: '1m' }, measure);
  const levels = getVerticalTicks(statistic, series, measure);
  expect(levels.map(({ text }) => text).join(' ')).toBe(texts);
  // The check for hours has to agree with the texts, so it holds only in rows whose marks end in
  // h.
  expect(countsHours(statistic, levels)).toBe(texts.endsWith('h'));
});
