/*
 * Lists past workouts in pages, grouped under month headers. Rows come from the diary store's
 * loader through the paging hook, are grouped anew on each render, and the same refresh serves the
 * list, the cards and the return to the screen.
 */
import { StyleSheet, View } from 'react-native';
import { CalendarWorkoutCard } from '@/features/calendar/components/cards/CalendarWorkoutCard';
import { usePages } from '@/features/common/usePages';
import { strings } from '@/i18n/strings';
import { loadWorkoutHistory } from '@/store/diary/lists';
import { identityOf } from '@/store/diary/reducer';
import { useAppDispatch } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { SectionedList } from '@/ui/lists/SectionedList';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { useReturn } from '@/ui/lists/useReturn';
import { byMonth } from '../months';

const PAGE = 25;

/** All workouts that the member has done, month by month. */
export function RecentActivitiesScene() {
  const dispatch = useAppDispatch();
  // An entry may have been changed or deleted meanwhile, so what was there is loaded again, in one piece.
  const { data: entries, ...paging } = usePages(
    async (offset, held) => {
      // Offset 0 asks for everything that was held, but at least one page: with 60 rows held it
      // asks for 60, with none for 25. Later pages ask for 25 each.
      const page = await dispatch(loadWorkoutHistory(offset, offset ? PAGE : Math.max(PAGE, held)));
      // An empty result is passed on as it is, so that no rows are read from it.
      return page && { rows: page.diarynotations, next: page.next_start };
    },
    undefined,
    identityOf,
  );
  // Only the refresh is handed over, so a return starts again from offset 0.
  useReturn(paging.onRefresh);

  return (
    <Screen edges={['top']}>
      <TopBar title={strings('recent_activities')} />
      <SectionedList
        {...paging}
        sections={byMonth(entries)}
        keyExtractor={({ data }, index) => String(data.id ?? index)}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <CalendarWorkoutCard activity={item} displayDates doRefresh={() => void paging.onRefresh()} />
          </View>
        )}
        empty={{ icon: 'calendar', title: strings('no_activities_text') }}
        showsVerticalScrollIndicator={false}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 12 },
});
