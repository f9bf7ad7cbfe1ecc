import { moodFace } from '@/features/diary/moodFace';
import { strings } from '@/i18n/strings';
import { capitalize } from '@/lib/text';
import type { StatisticKey } from '@/resources/__base/config';
import { barHeights, curveHeights, evenHeights } from '@/ui/charts/evenHeights';
import type { Level, Mark } from '@/ui/charts/plot';
import type { ChartSeries } from './chartData';
import type { Measure } from './measures';
import { getEndpointKey, type PeriodView } from './periods';

const HOUR = 60;

const isCurve = (statistic: StatisticKey) => statistic === 'weight' || statistic === 'form';

/** Round heights that tell how large a chart's values are. The highest bar ends below the last. */
function tickHeights(statistic: StatisticKey, heights: readonly number[]): number[] {
  const active = heights.filter((height) => height > 0);
  if (active.length === 0) return [];
  if (statistic === 'weight') return curveHeights(active);
  const max = Math.max(...active);
  if (statistic !== 'minutes_trained') return barHeights(max);
  return max < HOUR ? evenHeights(0, max, [5, 10, 15, 30]) : barHeights(max / HOUR).map((hours) => hours * HOUR);
}

/** The lines across a chart. They follow from what it draws, so that no point lies beyond them. */
export function getVerticalTicks(statistic: StatisticKey, { chartData }: ChartSeries, { axisText }: Measure): Level[] {
  if (statistic === 'form') return [10, 5, 0].map((value) => ({ value, picture: moodFace(10 - value) }));
  const heights = (chartData[0] ?? []).map((_, index) =>
    chartData.reduce((sum, layer) => sum + (layer[index]?.y ?? 0), 0),
  );
  return tickHeights(statistic, heights)
    .filter((value) => value > 0)
    .map((value) => ({ value, text: axisText(value) }));
}

/** Whether minutes are written in hours above bars, as they are beside them. */
export const countsHours = (statistic: StatisticKey, [lowest]: readonly Level[]) =>
  statistic === 'minutes_trained' && (lowest?.value ?? 0) >= HOUR;

/** What is written under the places of a chart. */
export function getAxisMarks(
  { chartData, tickLabels }: ChartSeries,
  view: PeriodView,
  statistic: StatisticKey,
): Mark[] {
  const { type, selectedIndicator, customMode } = view;
  const last = tickLabels.at(-1);
  // Weeks are counted from the latest that has a bar, so that it is among those that are named.
  const latest = Math.max(0, ...chartData.flat().map(({ x, y }) => (y > 0 ? x - 1 : 0)));

  return tickLabels.map((label, index) => {
    if (type === '14d' || type === '30d' || type === '1m') {
      const isRound = label === '1' || Number(label) % 5 === 0 || index === tickLabels.length - 1;
      // The 31st beside it is named.
      return isRound && (label !== '30' || last === '30') ? { text: label } : {};
    }
    if (selectedIndicator) return { text: capitalize(label) };
    if (isCurve(statistic) && type === 'custom' && !customMode) {
      return tickLabels.length < 10 || Number(label) % 10 === 0 ? { text: label } : {};
    }
    const every = isCurve(statistic) ? 1 : weeksBetweenNames(view, statistic, tickLabels.length);
    return (latest - index) % every ? {} : { text: label };
  });
}

/** For bars that are named by their week. */
function weeksBetweenNames({ type, customMode }: PeriodView, statistic: StatisticKey, count: number): number {
  if (type === '3m') return count > 8 ? 3 : 1;
  if (type === '6m' && statistic === 'check_ins') return 5;
  if (type === '12m' || (type === 'custom' && !customMode)) return count < 10 ? 5 : 10;
  return 1;
}

const barLabels = {
  day: 'statistics.dailyTotals',
  week: 'statistics.weeklyTotals',
  month: 'statistics.monthlyTotals',
  year: 'statistics.yearlyTotals',
} as const;

/** How much time one bar stands for. */
export const getBarLabel = (view: PeriodView) => strings(barLabels[getEndpointKey(view)]);
