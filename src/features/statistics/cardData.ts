import dayjs from 'dayjs';
import type { ActivityShare, DatedValue, SeriesBucket, TrainingStats } from '@/api/statistics/records';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { type Day, daysBetween, toDay } from '@/lib/days';
import { roundTo } from '@/lib/numbers';
import type { ChartPoint, Mark } from '@/ui/charts/plot';
import { weekLabel } from './chartData';
import type { Measure } from './measures';

export interface CardChartData {
  points: ChartPoint[];
  marks: Mark[];
  /** What a screen reader calls each bar. */
  names: string[];
  average: number;
}

/**
 * Bars under their names, or what a narrow card has room for. The average is over `count` of them, also when there are
 * fewer.
 */
function barsOf(bars: readonly { value: number; name: string; short?: string }[], count: number): CardChartData {
  return {
    points: bars.map(({ value }, index) => ({ x: index + 1, y: Math.round(value) })),
    marks: bars.map(({ name, short = name }) => ({ text: short })),
    names: bars.map(({ name }) => name),
    average: Math.round(bars.reduce((sum, { value }) => sum + value, 0) / count),
  };
}

type Weeks = NonNullable<TrainingStats['minutes']>['weeks'];

export const getWeekChartData = (weeks: Weeks = []) =>
  barsOf(
    weeks.slice(-6).map(({ value, week }) => ({ value, name: weekLabel(week) })),
    6,
  );

export const getStepsChartData = (days: readonly SeriesBucket[] = []) =>
  barsOf(
    days.slice(-7).map(({ value, date }) => {
      const name = dateText(date, 'dddd');
      return { value, name, short: name.charAt(0).toUpperCase() };
    }),
    7,
  );

/** The weighings of the six months up to `today`, placed by their days. */
export function getAreaChartData(weighings: readonly DatedValue[], { inUnit }: Measure, today: Day) {
  const start = toDay(dayjs(today).subtract(6, 'month').toDate());
  const recent = weighings.filter(({ date }) => date > start);
  const first = recent[0]?.date ?? '';
  const points = recent.map(({ date, value }): ChartPoint => ({ x: daysBetween(first, date) + 1, y: inUnit(value) }));
  const [oldest, latest] = [points[0], points.at(-1)];
  return { points, change: oldest && latest ? roundTo(latest.y - oldest.y, 1) : undefined };
}

/** The first activities, each in a colour of its own. */
export const getPolarData = (activities: readonly ActivityShare[] = [], count = 3) =>
  activities.slice(0, count).map((activity, index) => ({
    ...activity,
    name: shownName(activity.name),
    color: brand.colors.statistics.polarColors[index] ?? '',
  }));
