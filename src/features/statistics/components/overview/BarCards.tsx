/*
 * Draws the bar cards of the overview: weeks of training, days of steps, and visits to the gym.
 * Each card reads its figures from the store, shapes them with a chart helper and passes them to
 * StatisticCard with Bars as the body. Bars and the spoken text both ask hasBars, so a row of
 * zeros becomes the same short sentence on screen and in speech.
 */
import { type ComponentProps, useState } from 'react';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { useAppSelector } from '@/store/hooks';
import { BarChart } from '@/ui/charts/BarChart';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { type CardChartData, getStepsChartData, getWeekChartData } from '../../cardData';
import { getFendraRawChartData } from '../../chartData';
import { visitColors } from '../../visitColors';
import { VisitKey } from '../VisitKey';
import { type CardProps, StatisticCard } from './StatisticCard';

/**
 * The height is left out because Bars sets it. As the other props are spread after it, a height
 * let through here would override the common 120.
 */
type BarsProps = Omit<ComponentProps<typeof BarChart>, 'height'>;

/** A row of zeros would look like a fault to a new member, and tire who hears it. */
const hasBars = (series: BarsProps['series']) => series.flat().some(({ y }) => y);

function Bars(chart: BarsProps) {
  return hasBars(chart.series) ? (
    <BarChart height={120} {...chart} />
  ) : (
    <Text color={brand.colors.light_text}>{strings('statistics.nothing_in_period')}</Text>
  );
}

/**
 * The names run alongside the points and are matched by index, so both lists need the same order.
 * For the names Mon and Tue with 3 and 0, both days are spoken: a zero is left out only when all
 * the others are zeros too.
 */
const textOf = ({ points, names }: CardChartData) =>
  hasBars([points])
    ? joinTexts(points.map(({ y }, index) => `${names[index]} ${amountText(y)}`))
    : strings('statistics.nothing_in_period');

/** The last six weeks, of which the present one is the last. */
export function WeeksCard({ of, loading }: CardProps & { of: 'minutes' | 'workouts' }) {
  const weeks = useAppSelector(({ home }) => home.trainingStats[of]?.weeks);
  const chart = getWeekChartData(weeks);
  // The state says minutes where the texts and the details page say minutes_trained. Workouts has
  // the same name in all three.
  const key = of === 'minutes' ? 'minutes_trained' : of;
  return (
    <StatisticCard
      title={strings(`statistics.${key}`)}
      period={strings('statistics.last_6_weeks')}
      level={amountText(chart.average)}
      levelText={strings('statistics.average_week')}
      opens={key}
      says={textOf(chart)}
      missing={!weeks}
      loading={loading}
    >
      <Bars figures series={[chart.points]} marks={chart.marks} />
    </StatisticCard>
  );
}

export function StepsCard({ loading }: CardProps) {
  const today = useToday();
  const held = useAppSelector(({ home }) => home.stepsOverTime.day?.['7d']);
  // The details may leave another week there. Until this one has come again, the card stays as it was.
  const latest = held?.toDate === today ? held.periods : undefined;
  // Holds the last periods that ended today. If the store has another week at first, this starts
  // as undefined and the card counts as missing until the right one comes.
  const [days, setDays] = useState(latest);
  // React allows a component to set its own state while rendering, and then renders it again at
  // once, so the new week shows without a pass through an effect. The comparison is what ends
  // this: without it, every render would ask for another. It goes by reference, so it relies on
  // the store keeping the same list while nothing has changed.
  if (latest && latest !== days) setDays(latest);
  const chart = getStepsChartData(days);
  return (
    <StatisticCard
      title={strings('statistics.steps')}
      period={strings('statistics.last_7_days')}
      level={amountText(chart.average)}
      levelText={strings('statistics.average_day')}
      opens="steps"
      says={textOf(chart)}
      missing={!days}
      loading={loading}
    >
      <Bars figures kilo series={[chart.points]} marks={chart.marks} />
    </StatisticCard>
  );
}

/** Visits to the gym in the last six weeks, by what they were for. */
export function CheckInsCard({ loading }: CardProps) {
  const visits = useAppSelector(({ home }) => home.trainingStats.fendra_classes);
  // A negative slice takes the last six weeks, or all of them when there are fewer. Without visits
  // the helper still gets an object, with weeks undefined. The key below the chart is tied to the
  // same series, and goes away when no bar has a height.
  const { chartData, tickLabels } = getFendraRawChartData({ weeks: visits?.weeks?.slice(-6) }, 'week');
  return (
    <StatisticCard
      title={strings('statistics.check_ins')}
      period={strings('statistics.last_6_weeks')}
      level={amountText(visits?.average_week)}
      levelText={strings('statistics.average_week')}
      opens="check_ins"
      missing={!visits}
      loading={loading}
    >
      <Bars figures series={chartData} colors={visitColors} marks={tickLabels.map((text) => ({ text }))} />
      {hasBars(chartData) ? <VisitKey /> : null}
    </StatisticCard>
  );
}
