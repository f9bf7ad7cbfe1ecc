/*
 * Draws statistics that are summed up per period as bars, with totals and averages below. The
 * general page looks up its store slice and its loader by statistic, while check-ins have a page
 * of their own because their bars are coloured by kind of visit. In both, the bar size chosen
 * first is used for the store key, the request and the labels alike, so these have to stay in
 * step. `Loaded` calls the drawing function only when the data is of the days shown.
 */
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { useAppSelector } from '@/store/hooks';
import {
  getDistanceOverTime,
  getExerciseMinutesOverTimeWithStartDate,
  getFendraClassesOverTime,
  getLiftedWeightOverTime,
  getStepsOverTimeWithStartDate,
  getWorkoutsOverTime,
} from '@/store/statistics/series';
import { BarChart } from '@/ui/charts/BarChart';
import { countsHours, getAxisMarks, getBarLabel, getVerticalTicks } from '../../axes';
import { getFendraRawChartData, getRawChartData } from '../../chartData';
import { getAveragePerPeriod, getLabels } from '../../figures';
import { measureOf } from '../../measures';
import { getEndpointKey } from '../../periods';
import { visitColors } from '../../visitColors';
import { VisitKey } from '../VisitKey';
import { ChartCard } from './ChartCard';
import { Loaded } from './Loaded';
import type { Shown } from './shown';

/**
 * Each loader must fill the slice named beside it. If the two did not match, `Loaded` would wait
 * for data that arrives elsewhere.
 */
const sources = {
  minutes_trained: { name: 'exerciseMinutesOverTime', load: getExerciseMinutesOverTimeWithStartDate },
  workouts: { name: 'workoutsOverTime', load: getWorkoutsOverTime },
  distance: { name: 'distanceOverTime', load: getDistanceOverTime },
  steps: { name: 'stepsOverTime', load: getStepsOverTimeWithStartDate },
  weight_lifted: { name: 'liftedWeightOverTime', load: getLiftedWeightOverTime },
} as const;

export type SummedStatistic = keyof typeof sources;

const NONE = '-';

/** What is summed up by day, week, month or year. */
export function DetailedBarPage({ statistic, shown }: { statistic: SummedStatistic; shown: Shown }) {
  const { name, load } = sources[statistic];
  const { type, range } = shown;
  // The size of one bar, which depends on the tab and, through `shown`, on the side of the switch.
  const period = getEndpointKey(shown);
  // Results are kept by bar size and then by tab. The first level can be absent before anything of
  // that size was loaded.
  const held = useAppSelector(({ home }) => home[name][period]?.[type]);
  const measure = measureOf(statistic, useUnits());
  const labels = getLabels(period, statistic);
  // Zero and a missing value both read as a dash.
  const textOf = (value?: number) => (value ? measure.text(value) : NONE);

  return (
    <Loaded shown={shown} held={held} load={() => load(period, range.fromDate, range.toDate, type)}>
      {({ periods, total, max_period }) => {
        const series = getRawChartData(periods, shown, measure);
        const average = { title: labels.average, value: textOf(getAveragePerPeriod(periods, total)) };
        // Only lifted weight can show a best period, and only where there is a label for that bar
        // size.
        const showsBest = statistic === 'weight_lifted' && labels.best;
        // The total comes first in each case. Lifted weight with a best label adds the best
        // period, minutes in the `1m` tab add nothing, and the rest add the average. Steps thus
        // show two figures, and minutes in `1m` one.
        const figures = [
          { title: labels.total_change, value: textOf(total) },
          ...(showsBest ? [{ title: labels.best, value: textOf(max_period) }] : []),
          ...(showsBest || (statistic === 'minutes_trained' && type === '1m') ? [] : [average]),
        ];
        // Worked out ahead of the chart, because the levels also decide whether the bars are
        // labelled in hours.
        const levels = getVerticalTicks(statistic, series, measure);
        return (
          <ChartCard title={getBarLabel(shown)} series={series} figures={figures}>
            <BarChart
              figures
              kilo={statistic === 'steps'}
              hours={countsHours(statistic, levels)}
              label={strings(`statistics.${statistic}`)}
              series={series.chartData}
              levels={levels}
              marks={getAxisMarks(series, shown, statistic)}
            />
          </ChartCard>
        );
      }}
    </Loaded>
  );
}

/** Check-ins at the gym, by day for two weeks and otherwise always by week. */
export function CheckInsPage({ shown }: { shown: Shown }) {
  const { type, range } = shown;
  // Replaces `shown` for the labels and the axis. These bars do not follow the switch or the
  // length of a custom period, so neither may reach the texts.
  const view = { type, customMode: 0 } as const;
  // The `14d` tab gives `day`, and any other tab gives `week`, however long its range is.
  const period = type === '14d' ? 'day' : 'week';
  const held = useAppSelector(({ home }) => home.fendraClassesOverTime[period]?.[type]);
  const labels = getLabels(period, 'check_ins');

  return (
    <Loaded shown={shown} held={held} load={() => getFendraClassesOverTime(period, range.fromDate, range.toDate, type)}>
      {(visits) => {
        const series = getFendraRawChartData(visits, period);
        // The bar size completes the field names: `week` reads `average_week` and `max_week`. A
        // value of 0 is turned into null first, and where no text comes back the figure shows a
        // dash.
        const figures = [
          { title: labels.total_change, value: visits.total },
          { title: labels.average, value: visits[`average_${period}`] },
          { title: labels.best, value: visits[`max_${period}`] },
        ].map(({ title, value }) => ({ title, value: amountText(value || null) || NONE }));
        return (
          <ChartCard title={getBarLabel(view)} series={series} figures={figures}>
            <BarChart
              figures
              label={strings('statistics.check_ins')}
              series={series.chartData}
              colors={visitColors}
              levels={getVerticalTicks('check_ins', series, measureOf('check_ins', {}))}
              marks={getAxisMarks(series, view, 'check_ins')}
            />
            <VisitKey />
          </ChartCard>
        );
      }}
    </Loaded>
  );
}
