/*
 * Draws the body of a weight entry: the change and BMI, the comment, then a graph and list of
 * measurements loaded for the entry's date. The graph takes every loaded weighing, while the list
 * leaves out the entry itself and later days than today. Values arrive in kilograms and are turned
 * into the member's unit only for display.
 */
import type { WeightData } from '@/api/diary/records';
import { useUnits } from '@/features/common/useUnits';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { amountText, weightText } from '@/i18n/unitTexts';
import { signed } from '@/lib/text';
import { getWeightInLocalUnit } from '@/lib/units';
import { useAppDispatch } from '@/store/hooks';
import { loadWeightStats } from '@/store/statistics/actions';
import { GeneralLineGraph } from '@/ui/charts/GeneralLineGraph';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/lists/ListRow';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useToday } from '@/ui/useNow';

/**
 * Hands over the converted number beside its text, so that both are in the same unit.
 */
const changeText = (kg: number, unit?: string) => signed(getWeightInLocalUnit(kg, unit), weightText(kg, unit));

import { Section } from '@/ui/layout/Section';
import { StatsCard } from '@/ui/layout/StatsCard';
import { RowsCard } from '@/ui/lists/RowsCard';
import { CommentSection } from '../detail/CommentSection';
import { MoreStatistics } from './MoreStatistics';

export function Weight({ data }: { data: WeightData }) {
  const dispatch = useAppDispatch();
  const unit = useUnits().weight;
  const today = useToday();
  // An edit of the weight changes the graph too.
  const stats = useLoad(() => dispatch(loadWeightStats(data.date)), `${data.date} ${data.value}`);
  // Before a result is there the list is empty, which hides the whole measurements section.
  const weighings = stats.result?.notations ?? [];
  // `filter` makes a new array, so `reverse` does not disturb the loaded one that the graph reads.
  // With weighings on Monday, Wednesday and Friday, all past, a Wednesday entry lists Friday, then
  // Monday.
  const others = weighings.filter(({ date }) => date !== data.date && date <= today).reverse();

  // A missing change is shown as 0, but a BMI that is missing or 0 is shown as '-'.
  return (
    <>
      <StatsCard
        figures={[
          { title: strings('notations.weight_change'), value: changeText(data.change ?? 0, unit) },
          { title: strings('notations.bmi'), value: amountText(data.bmi || null) || '-' },
        ]}
      />
      <CommentSection text={data.description} />
      {stats.loading ? <LoadingState compact /> : null}
      {stats.failed ? <FailedState compact onRetry={stats.onRefresh} /> : null}
      {weighings.length === 0 ? null : (
        <Section title={strings('notations.latest_measurements')}>
          <Card>
            <GeneralLineGraph
              label={strings('notations.latest_measurements')}
              notations={weighings.map(({ date, value }) => ({ date, value: getWeightInLocalUnit(value, unit) }))}
            />
          </Card>
          <RowsCard>
            {others.map(({ date, value }, index) => (
              <ListRow key={index} title={weightText(value, unit)} value={dateText(date, 'DD MMM YYYY')} />
            ))}
          </RowsCard>
        </Section>
      )}
      <MoreStatistics of="weight" />
    </>
  );
}
