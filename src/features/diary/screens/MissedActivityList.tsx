/*
 * Lists the planned activities that were missed, loading further pages by the offset kept in the
 * store. The same part of the store feeds the short preview above the upcoming activities, so a
 * load from either screen shows in both.
 */
import { entryKey } from '@/features/calendar/entries';
import { strings } from '@/i18n/strings';
import { loadMissedActivities } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { listStyles, renderPlanned } from '../components/cards/cardLists';

export function MissedActivityList() {
  const dispatch = useAppDispatch();
  const missed = useAppSelector((state) => state.home.missedActivities);
  const nextOffset = useAppSelector((state) => state.home.missedActivitiesNextOffset);
  // The dispatch result is handed back, so that the paging can follow how the load went.
  const paging = usePagedLoad(nextOffset, (offset) => dispatch(loadMissedActivities(offset)));
  // Coming back from another screen runs the paging's own return handler.
  useReturn(paging.onReturn);

  return (
    <Screen edges={['top']}>
      <TopBar title={strings('home.all_missed_activities')} />
      <List
        {...paging}
        data={missed}
        keyExtractor={entryKey}
        renderItem={renderPlanned}
        contentContainerStyle={listStyles.list}
      />
    </Screen>
  );
}
