/*
 * Shows the upcoming activities page by page, with the first few missed ones above them. Both
 * lists come from the store, but only the planned one is paged here. Loading its first page also
 * loads the first missed ones, so the two sections are refreshed together. A button under the
 * missed section leads to the screen with the full list.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { entryKey } from '@/features/calendar/entries';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { loadMissedActivities, loadPlannedActivities } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { TextButton } from '@/ui/buttons/TextButton';
import { Screen } from '@/ui/layout/Screen';
import { SectionedList } from '@/ui/lists/SectionedList';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { listStyles, renderPlanned } from '../components/cards/cardLists';

/**
 * A preview only: with five missed activities in the store, two are shown here.
 */
const MISSED_SHOWN = 2;

export function PlannedActivityList() {
  const dispatch = useAppDispatch();
  const planned = useAppSelector((state) => state.home.plannedActivities);
  const nextOffset = useAppSelector((state) => state.home.plannedActivitiesNextOffset);
  const missed = useAppSelector((state) => state.home.missedActivities);
  const missedCount = useAppSelector((state) => state.home.missedActivitiesCount);
  // An offset of 0 or none means the first page. Later pages leave the missed activities alone, as
  // loading them again would change nothing that scrolling needs. Only the planned page is
  // returned, so the paging neither waits for the missed ones nor learns of their failure.
  const paging = usePagedLoad(nextOffset, (offset?: number) => {
    const page = dispatch(loadPlannedActivities(offset));
    if (!offset) void dispatch(loadMissedActivities(0));
    return page;
  });
  useReturn(paging.onReturn);

  // An empty section is dropped whole, since its header, and for the missed ones the button too,
  // would otherwise stand over nothing.
  const sections = [
    { key: 'missed', title: strings('home.missed_activities'), data: missed.slice(0, MISSED_SHOWN) },
    { key: 'planned', title: strings('home.upcoming_activities'), data: planned },
  ].filter(({ data }) => data.length > 0);

  // The number on the button is the count kept in the store, not the length of the preview or of
  // the loaded pages.
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('home.all_upcoming_activities')} />
      <SectionedList
        {...paging}
        sections={sections}
        keyExtractor={entryKey}
        renderItem={renderPlanned}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} style={styles.heading} />}
        renderSectionFooter={({ section }) =>
          section.key === 'missed' ? (
            <TextButton
              text={`${strings('home.show_all_missed_activities')} (${missedCount})`}
              color={brand.colors.primary}
              onPress={() => ReactNavigationActions.missed_activities()}
              style={styles.showAll}
            />
          ) : null
        }
        contentContainerStyle={listStyles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  showAll: { marginTop: -6, marginBottom: 12 },
  heading: { paddingHorizontal: 0, paddingTop: 4 },
});
