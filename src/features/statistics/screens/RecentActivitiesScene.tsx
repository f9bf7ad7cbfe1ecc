import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { CalendarWorkoutCard } from '@/features/calendar/components/cards/CalendarWorkoutCard';
import { strings } from '@/i18n/strings';
import { loadWorkoutHistory } from '@/store/diary/lists';
import { useAppDispatch } from '@/store/hooks';
import { type Offset, withPage } from '@/store/paging';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { SectionedList } from '@/ui/lists/SectionedList';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { byMonth } from '../months';

const PAGE = 25;

interface Held {
  entries: readonly NotationRecord[];
  next: Offset;
}

/** All workouts that the member has done, month by month. */
export function RecentActivitiesScene() {
  const dispatch = useAppDispatch();
  const [{ entries, next }, setHeld] = useState<Held>({ entries: [], next: null });

  // An entry may have been changed or deleted meanwhile, so what was there is loaded again, in one piece.
  const load = async (offset = 0) => {
    const page = await dispatch(loadWorkoutHistory(offset, offset ? PAGE : Math.max(PAGE, entries.length)));
    if (!page) return false;
    setHeld((held) => {
      const all = withPage(held.entries, held.next, offset, page.diarynotations);
      return all ? { entries: all, next: page.next_start ?? null } : held;
    });
    return true;
  };
  const paging = usePagedLoad(next, load);
  useReturn(paging.onRefresh);

  return (
    <Screen>
      <TopBar title={strings('recent_activities')} height={64} />
      <SectionedList
        {...paging}
        sections={byMonth(entries)}
        keyExtractor={({ data }, index) => String(data.id ?? index)}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} style={styles.month} />}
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
  month: { textAlign: 'center' },
  card: { marginHorizontal: 16, marginBottom: 12 },
});
