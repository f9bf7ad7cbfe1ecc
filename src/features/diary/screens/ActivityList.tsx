/*
 * Shows the logged activities as cards, page by page. The entries and the next offset live in the
 * store, where the load actions put them; this screen only selects them and hands the paging to
 * the list. The store's list is cleared when the screen goes.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { entryKey } from '@/features/calendar/entries';
import { strings } from '@/i18n/strings';
import { clearActivities, loadActivities } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { listStyles } from '../components/cards/cardLists';
import { WorkoutCard } from '../components/cards/WorkoutCard';

export function ActivityList() {
  const dispatch = useAppDispatch();
  const activities = useAppSelector((state) => state.home.activities);
  const nextOffset = useAppSelector((state) => state.home.activitiesNextOffset);
  // The page loader must answer whether it succeeded, hence the negated failed. The last function
  // loads by limit instead of offset: with 40 activities on show it asks for 40, so a refresh does
  // not shorten the list.
  const paging = usePagedLoad(
    nextOffset,
    async (offset) => !(await dispatch(loadActivities({ offset }))).failed,
    undefined,
    () => dispatch(loadActivities({ limit: activities.length })),
  );
  useReturn(paging.onReturn);
  // The effect itself does nothing but return its cleanup, so the clearing runs on unmounting and
  // not on opening.
  useEffect(() => () => void dispatch(clearActivities()), [dispatch]);

  return (
    <Screen edges={['top']}>
      <KeyboardRoom>
        <TopBar title={strings('home.all_logged_activities')} />
        <List
          {...paging}
          data={activities}
          keyExtractor={entryKey}
          renderItem={({ item, index }) => (
            <View style={listStyles.logged}>
              <WorkoutCard activity={item} index={index} />
            </View>
          )}
          initialNumToRender={6}
          contentContainerStyle={listStyles.list}
        />
      </KeyboardRoom>
    </Screen>
  );
}
