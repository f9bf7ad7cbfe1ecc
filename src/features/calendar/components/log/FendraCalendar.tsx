/*
 * Shows the month log in a page that can be refreshed. A refresh dispatches both the update of the
 * notations and the imports, while a busy selector over four loads tells the refresh hook whether
 * work is still going on. Coming back to the page repeats the update but not the imports.
 */
import { StyleSheet } from 'react-native';
import { isBusy } from '@/store/busy';
import { diaryOverviewLoading, notationsLoading, selectChosenDay } from '@/store/calendar/calendar';
import { plannedActivitiesLoading } from '@/store/diary/lists';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { triggerImports, triggeringImports } from '@/store/me/imports/actions';
import type { RootState } from '@/store/types';
import { selectUser } from '@/store/user/selectors';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useReturn } from '@/ui/lists/useReturn';
import { useRefreshing } from '../useRefreshing';
import { MonthLog } from './MonthLog';

/**
 * The chosen day is read from the state on each call, so the check follows the selection to
 * another day.
 */
const isLoading = (state: RootState) =>
  isBusy(
    state,
    plannedActivitiesLoading,
    triggeringImports,
    diaryOverviewLoading,
    notationsLoading(selectChosenDay(state)),
  );

/** The calendar tab of Fendra's my-training screen. */
export function FendraCalendar() {
  const dispatch = useAppDispatch();
  const showScore = useAppSelector((state) => selectUser(state).show_crewlift_score);
  // The callback returns no promise, so `isLoading` is what tells the hook that work is under way.
  const refresh = useRefreshing(() => {
    void dispatch(updateNotations());
    void dispatch(triggerImports());
  }, isLoading);
  // The member may have used another device meanwhile.
  useReturn(() => dispatch(updateNotations()));

  return (
    <RefreshableScrollView {...refresh} contentContainerStyle={styles.page}>
      <MonthLog variant="fendra" showScore={showScore} />
    </RefreshableScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingTop: 8 } });
