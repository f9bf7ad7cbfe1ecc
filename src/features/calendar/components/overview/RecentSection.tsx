/*
 * Lists the recent activities under a title, with states for loading, failure and an empty list.
 * The rows come from the store, while `doRefresh` belongs to the parent and serves both the retry
 * and the cards.
 */
import { Fragment } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { hasFailed, isBusy } from '@/store/busy';
import { recentActivitiesLoading } from '@/store/diary/lists';
import { useAppSelector } from '@/store/hooks';
import { Hairline } from '@/ui/layout/Hairline';
import { FailedState } from '@/ui/lists/LoadStates';
import { LongRows } from '@/ui/lists/LongRows';
import { entryKey } from '../../entries';
import { CalendarCardRenderer } from '../cards/CalendarCardRenderer';
import { NothingRow } from './NothingRow';
import { SectionTitle } from './SectionTitle';

export function RecentSection({ doRefresh }: { doRefresh: () => void }) {
  const recent = useAppSelector((state) => state.home.recentActivities);
  const loading = useAppSelector((state) => isBusy(state, recentActivitiesLoading));
  const failed = useAppSelector((state) => hasFailed(state, recentActivitiesLoading));
  // The spinner replaces the whole section, title included, but only while there are no rows. A
  // reload with rows present leaves them on screen.
  if (loading && recent.length === 0) {
    return (
      <ActivityIndicator
        aria-label={strings('kit.loading')}
        size="large"
        color={brand.colors.highlight}
        style={styles.spinner}
      />
    );
  }

  // Failure and rows can show together, as older rows stay under the retry. The text for an empty
  // list needs a load that did not fail, or a failure would pass for having no activities.
  return (
    <>
      <SectionTitle text={strings('recent_activities')} />
      {failed ? <FailedState compact onRetry={doRefresh} /> : null}
      {recent.length === 0 && !failed ? <NothingRow text={strings('no_activities_text')} /> : null}
      <View style={styles.cards}>
        <LongRows
          items={recent}
          renderRow={(item, index) => (
            <Fragment key={entryKey(item, index)}>
              {index > 0 ? <Hairline style={styles.line} /> : null}
              <CalendarCardRenderer variant="fendra" item={item} doRefresh={doRefresh} />
            </Fragment>
          )}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { backgroundColor: brand.colors.border },
  spinner: { padding: 60 },
  cards: { gap: 10, paddingHorizontal: 16, paddingBottom: 24 },
});
