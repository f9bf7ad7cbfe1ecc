import { moodFace } from '@/features/diary/moodFace';
import { strings } from '@/i18n/strings';
import { roundTo } from '@/lib/numbers';
import { capitalize } from '@/lib/text';
import type { StatisticKey } from '@/resources/__base/config';
import type { Level, Mark } from '@/ui/charts/plot';
import type { ChartSeries } from './chartData';
import type { Measure } from './measures';
import { getEndpointKey, type PeriodView } from './periods';

const isCurve = (statistic: StatisticKey) => statistic === 'weight' || statistic === 'form';

/** Two heights that tell how large a chart's values are. */
function tickHeights(statistic: StatisticKey, heights: readonly number[]): number[] {
  const { round } = Math;
  const active = heights.filter((height) => height > 0);
  const max = Math.max(0, ...active);
  switch (statistic) {
    case 'weight': {
      const min = Math.min(max, ...active);
      // In stones, a whole one would be too much.
      const room = round(min * 0.01) || min * 0.01;
      return [roundTo(min - room, 1), roundTo(max * (min === max ? 1.004 : 1.05), 1)];
    }
    case 'minutes_trained': {
      const room = round(round(max) * 0.3);
      return [round(max) - room, round(max) + room];
    }
    case 'steps':
    case 'check_ins': {
      const average = active.reduce((sum, height) => sum + height, 0) / Math.max(active.length, 1);
      return [round(average - round(average * 0.3)), round(max * 1.1)];
    }
    case 'workouts':
      return [max + 1];
    default:
      return [roundTo(max + round(max * 0.1), 1)];
  }
}

/** The lines across a chart. They follow from what it draws, so that no point lies beyond them. */
export function getVerticalTicks(statistic: StatisticKey, { chartData }: ChartSeries, { axisText }: Measure): Level[] {
  if (statistic === 'form') return [10, 5, 0].map((value) => ({ value, picture: moodFace(10 - value) }));
  const heights = (chartData[0] ?? []).map((_, index) =>
    chartData.reduce((sum, layer) => sum + (layer[index]?.y ?? 0), 0),
  );
  return [...new Set(tickHeights(statistic, heights))]
    .filter((value) => value > 0)
    .map((value) => ({ value, text: axisText(value) }));
}

/** What stands under the places of a chart: a name with a large dot, a small dot, or nothing. */
export function getAxisMarks({ tickLabels }: ChartSeries, view: PeriodView, statistic: StatisticKey): Mark[] {
  const { type, selectedIndicator, customMode } = view;
  const named = (text: string): Mark => ({ text, dot: 'large' });
  const last = tickLabels.at(-1);

  return tickLabels.map((label, index) => {
    if (type === '14d' || type === '30d' || type === '1m') {
      const isRound = label === '1' || Number(label) % 5 === 0 || index === tickLabels.length - 1;
      // The 31st beside it is named.
      return isRound && (label !== '30' || last === '30') ? named(label) : { dot: 'small' };
    }
    if (selectedIndicator) return { text: capitalize(label) };
    if (isCurve(statistic)) {
      const isTenth = tickLabels.length < 10 ? index % 5 === 0 : Number(label) % 10 === 0;
      const isNamed = type === 'custom' && !customMode ? isTenth : label;
      if (isNamed) return named(label);
      return type === '3m' && (index + 1) % 7 === 0 ? { dot: 'small' } : {};
    }
    if (type === '7d' || type === '3m') return { text: label };
    const every = weeksBetweenNames(view, statistic, tickLabels.length);
    if (!every) return label ? named(label) : { dot: 'small' };
    return {
      text: index % every ? undefined : label,
      dot: index % Math.min(every, 5) ? 'small' : 'large',
    };
  });
}

/** For bars that are named by their week. */
function weeksBetweenNames({ type, customMode }: PeriodView, statistic: StatisticKey, count: number): number {
  if (type === '6m' && statistic === 'check_ins') return 3;
  if (type === '12m' || (type === 'custom' && !customMode)) return count < 10 ? 5 : 10;
  return 0;
}

const barLabels = {
  day: 'statistics.dailyTotals',
  week: 'statistics.weeklyTotals',
  month: 'statistics.monthlyTotals',
  year: 'statistics.yearlyTotals',
} as const;

/** How much time one bar stands for. */
export const getBarLabel = (view: PeriodView) => strings(barLabels[getEndpointKey(view)]);
