/*
 * Draws the body of a step-count entry: the week's average, the entry's comment and a chart with a
 * bar for each day. The entry's date fixes the Monday, the week is loaded through the store, and
 * that one result feeds both the average and the bars. Loading and failure show inside the chart's
 * card, so the comment stays readable meanwhile.
 */
import { StyleSheet } from 'react-native';
import type { StepsData } from '@/api/diary/records';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { countText } from '@/i18n/unitTexts';
import { addDays, mondayOf } from '@/lib/days';
import { useAppDispatch } from '@/store/hooks';
import { getStepsOverTimeWithStartDate } from '@/store/statistics/series';
import { isoWeek } from '@/ui/calendar/stripDays';
import { AnimatedBarChart } from '@/ui/charts/AnimatedBarChart';
import { Card } from '@/ui/layout/Card';
import { Section } from '@/ui/layout/Section';
import { StatsCard } from '@/ui/layout/StatsCard';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useToday } from '@/ui/useNow';
import { CommentSection } from '../detail/CommentSection';
import { MoreStatistics } from './MoreStatistics';

export function Steps({ data }: { data: StepsData }) {
  const dispatch = useAppDispatch();
  const today = useToday();
  // Any day of a week gives the same Monday, and adding 6 to it ends the range on Sunday.
  const monday = mondayOf(data.date);
  // An edit of the day or the count changes the bars too.
  const week = useLoad(
    () => dispatch(getStepsOverTimeWithStartDate('day', monday, addDays(monday, 6))),
    `${data.date} ${data.value}`,
  );
  const series = week.result;
  // The 0 only keeps the text buildable before a result is there; the card below is left out while
  // `average_period` is undefined.
  const average = `${countText('diary.x_steps', series?.average_period ?? 0)}/${strings('notations.day')}`;

  // The test for a bar reads as `(value || date <= today) ? value : null`. On a Wednesday,
  // Tuesday's 0 stays 0, Thursday's 0 becomes null, and a count already held for Thursday is kept.
  return (
    <>
      {series?.average_period === undefined ? null : (
        <StatsCard figures={[{ title: strings('notations.week_average'), value: average }]} />
      )}
      <CommentSection text={data.description} />
      <Section title={strings('notations.this_week_x', { week: isoWeek(monday) })}>
        <Card style={styles.chart}>
          {week.loading ? <LoadingState compact /> : null}
          {week.failed ? <FailedState compact onRetry={week.onRefresh} /> : null}
          <AnimatedBarChart
            data={{
              max_week: series?.max_period,
              weeks: series?.periods.map(({ date = '', value }) => ({
                week: date,
                value: value || date <= today ? value : null,
              })),
            }}
            graphHeight={150}
            labelMaker={(item) => dateText(item.week, 'ddd')}
          />
        </Card>
      </Section>
      <MoreStatistics of="steps" />
    </>
  );
}

// Slim margins leave a narrow phone's bars room for five digits.
const styles = StyleSheet.create({ chart: { paddingHorizontal: 6 } });
