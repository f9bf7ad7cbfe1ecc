/*
 * Draws weight and form as a curve over the days of a period. Each page picks its own data from
 * the store by tab, lets `Loaded` fetch it and hold back data of other days, and then passes the
 * entries to one shared chart page. That page turns them into daily points and tells real entries
 * from days that merely carry a value on. Weight adds figures and a history below the chart; form
 * has neither.
 */
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { daysBetween } from '@/lib/days';
import { useAppSelector } from '@/store/hooks';
import { getFormData, getStatisticWeight } from '@/store/statistics/spanFigures';
import { CurveChart } from '@/ui/charts/CurveChart';
import type { Figure } from '@/ui/layout/StatsCard';
import { useToday } from '@/ui/useNow';
import { getAxisMarks, getVerticalTicks } from '../../axes';
import { getDailyChartData } from '../../chartData';
import { getLoggedLine } from '../../loggedLine';
import { type Measure, measureOf } from '../../measures';
import { ChartCard } from './ChartCard';
import { Loaded } from './Loaded';
import type { Shown } from './shown';
import { WeightHistory } from './WeightHistory';

interface Curve {
  statistic: 'weight' | 'form';
  shown: Shown;
  measure: Measure;
  values: Parameters<typeof getDailyChartData>[0];
  /**
   * The value of the last entry before the period, for the days ahead of the first entry in it.
   */
  start?: number;
  figures?: readonly Figure[];
}

/** A value that holds from one day to the next, up to today. */
function DetailedAreaPage({ statistic, shown, measure, values, start, figures = [] }: Curve) {
  const series = getDailyChartData(values, shown.range, shown, measure, useToday(), start);
  const title = strings(`statistics.${statistic}`);
  const days = series.chartData[0] ?? [];
  // Places count from 1: an entry on the first day gives 0 + 1 = 1, and one three days later gives
  // 4. They have to agree with the `x` of the daily points, or the entries lose their dots.
  const places = new Set(values.map(({ date }) => daysBetween(shown.range.fromDate, date) + 1));
  // Only days with an entry of their own get a dot. With two or more of them the chart tells just
  // those; with one or none it tells the whole line, so that there is still something to read.
  const logged = days.filter(({ x }) => places.has(x));
  const line = getLoggedLine(days, logged);
  return (
    <ChartCard title={title} series={series} figures={figures}>
      <CurveChart
        label={title}
        points={line}
        dots={logged}
        // Between two entries nothing was measured.
        tells={logged.length > 1 ? logged : line}
        levels={getVerticalTicks(statistic, { ...series, chartData: [line] }, measure)}
        marks={getAxisMarks(series, shown, statistic)}
      />
    </ChartCard>
  );
}

export function WeightPage({ shown }: { shown: Shown }) {
  const { type, range } = shown;
  // The store keeps one result for each tab, whichever days it was loaded for, so it may only be
  // drawn by way of `Loaded`.
  const held = useAppSelector(({ home }) => home.statisticWeight[type]);
  const measure = measureOf('weight', useUnits());
  // A missing weight and a weight of 0 both read as a dash. That also holds for the total change,
  // so no change at all shows a dash.
  const textOf = (value?: number) => (value ? measure.text(value) : '-');

  // When the period has no weighing, `previous` still gives the curve its start and the history
  // its single row. Without that one too, the history gets an empty list.
  return (
    <Loaded shown={shown} held={held} load={() => getStatisticWeight(range.fromDate, range.toDate, type)}>
      {({ notations = [], previous, change_values, current_weight, min_weight, max_weight }) => (
        <>
          <DetailedAreaPage
            statistic="weight"
            shown={shown}
            measure={measure}
            values={notations}
            start={previous?.value}
            figures={[
              { title: strings('statistics.total_change'), value: textOf(change_values?.period) },
              { title: strings('statistics.current_weight'), value: textOf(current_weight?.value) },
              { title: strings('statistics.lowest_weight'), value: textOf(min_weight?.value) },
              { title: strings('statistics.highest_weight'), value: textOf(max_weight?.value) },
            ]}
          />
          <WeightHistory measure={measure} weighings={notations.length > 0 ? notations : previous ? [previous] : []} />
        </>
      )}
    </Loaded>
  );
}

export function FormPage({ shown }: { shown: Shown }) {
  const { type, range } = shown;
  const held = useAppSelector(({ home }) => home.statisticForm[type]);
  // Form has no unit to convert, so its measure is made from an empty set of units, and the chart
  // gets no figures.
  return (
    <Loaded shown={shown} held={held} load={() => getFormData(range.fromDate, range.toDate, type)}>
      {({ notations, previous }) => (
        <DetailedAreaPage
          statistic="form"
          shown={shown}
          measure={measureOf('form', {})}
          values={notations}
          start={previous?.value}
        />
      )}
    </Loaded>
  );
}
