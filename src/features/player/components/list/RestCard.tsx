/*
 * Shows a rest as a list row whose countdown bar is there whether the row is selected or not. A
 * press on the bar selects an unselected rest, and starts or pauses the workout on a selected one.
 */
import { strings } from '@/i18n/strings';
import type { RestItem } from '@/store/player/items';
import { CountdownBar } from '../../timer/CountdownBar';
import { useItemActions } from '../../useItemActions';
import { RowFrame } from './RowFrame';
import { useRowTimer } from './useRowTimer';

export function RestCard({ item, index, selected }: { item: RestItem; index: number; selected: boolean }) {
  const { setCompleted } = useItemActions(index);
  const bar = useRowTimer(index, item.data.duration, selected, true);
  const name = strings('workout.rest');
  return (
    <RowFrame {...{ name, selected }} completed={item.completed} showSideBar={item.showSideBar} onCheck={setCompleted}>
      <CountdownBar {...bar} title={name} />
    </RowFrame>
  );
}
