/*
 * Lists weighings as rows, each with its value, its date and its last change. The value and the
 * change are written by the same measure, so their units agree. With no weighings nothing is
 * drawn, not even the title of the group.
 */
import type { Weighing } from '@/api/statistics/records';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { getNotationForDate } from '@/store/calendar/calendar';
import { useAppDispatch } from '@/store/hooks';
import { ListRow } from '@/ui/lists/ListRow';
import { Group } from '@/ui/lists/RowGroup';
import { RowsCard } from '@/ui/lists/RowsCard';
import type { Measure } from '../../measures';
import { ChangeText } from './ChangeText';

/** The weighings of a period, newest first. Each opens its entry of the diary. */
export function WeightHistory({ measure, weighings }: { measure: Measure; weighings: readonly Weighing[] }) {
  // This hook has to stay above the early return, as React needs the same hooks to run on every
  // render.
  const dispatch = useAppDispatch();
  if (weighings.length === 0) return null;
  // The weighings are expected oldest first. They are copied before they are turned round, because
  // reverse works in place and would reorder the caller's list.
  return (
    <Group title={strings('statistics.history')}>
      <RowsCard>
        {[...weighings].reverse().map((weighing) => (
          <ListRow
            key={weighing.id}
            title={measure.text(weighing.value)}
            subtitle={dateText(weighing.date, 'D MMMM YYYY')}
            right={<ChangeText change={weighing.last_change} text={measure.text(weighing.last_change ?? 0)} />}
            onPress={() => void dispatch(getNotationForDate(weighing))}
          />
        ))}
      </RowsCard>
    </Group>
  );
}
