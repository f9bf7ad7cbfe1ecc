import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PeriodRange } from '@/api/statistics/records';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { Card } from '@/ui/layout/Card';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import type { Shown } from './shown';

interface Props<Held> {
  shown: Shown;
  /** What the store has for this tab, which may be of other days. */
  held?: Held;
  load: () => Thunk<unknown>;
  children: (held: Held) => ReactNode;
}

/** Loads what the tab shows, and again at each return. It never draws what is of other days. */
export function Loaded<Held extends Partial<PeriodRange>>({ shown, held, load, children }: Props<Held>) {
  const dispatch = useAppDispatch();
  const { fromDate, toDate } = shown.range;
  const { failed, onRefresh } = useLoad(() => dispatch(load()), [fromDate, toDate, shown.selectedIndicator].join());
  useReturn(onRefresh);
  if (held && held.fromDate === fromDate && held.toDate === toDate) return children(held);
  return <Card style={styles.room}>{failed ? <FailedState onRetry={onRefresh} /> : <LoadingState />}</Card>;
}

// About as high as what will take its place.
const styles = StyleSheet.create({ room: { minHeight: 320 } });
