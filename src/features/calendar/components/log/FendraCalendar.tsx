import { StyleSheet } from 'react-native';
import { isBusy } from '@/store/busy';
import { plannedActivitiesLoading } from '@/store/home/diary/lists';
import { updateNotations } from '@/store/home/diary/updateNotations';
import { triggerImports, triggeringImports } from '@/store/home/imports/actions';
import { selectUser } from '@/store/home/user/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { diaryOverviewLoading, notationsLoading, selectChosenDay } from '@/store/training/calendar';
import type { RootState } from '@/store/types';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useRefreshing } from '../useRefreshing';
import { MonthLog } from './MonthLog';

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
  const refresh = useRefreshing(() => {
    void dispatch(updateNotations());
    void dispatch(triggerImports());
  }, isLoading);

  return (
    <RefreshableScrollView {...refresh} contentContainerStyle={styles.page}>
      <MonthLog variant="fendra" showScore={showScore} />
    </RefreshableScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingTop: 8 } });
