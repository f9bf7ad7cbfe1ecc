/*
 * Lays out the overview as a stack of sections in a page that can be refreshed. If the newcomer
 * context says so, a loading page comes first and gives way once the challenges and three watched
 * loads have settled. Both pages share one refresh, which is also handed to the recent activities.
 */
import { use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BookingContext } from '@/features/common/BookingContext';
import { allBookings } from '@/store/booking/chain/ownBookings';
import { isBusy } from '@/store/busy';
import { recentActivitiesLoading, upcomingActivitiesLoading } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hubPageLoading } from '@/store/workouts/hub/actions';
import { LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { isOverviewBusy, loadOverviewLists } from '../../overviewLoads';
import { useRefreshing } from '../useRefreshing';
import { BookingSection } from './BookingSection';
import { ChallengeSection } from './ChallengeSection';
import { NewcomerContext } from './NewcomerContext';
import { NoCoach } from './NoCoach';
import { ProgramSection } from './ProgramSection';
import { RecentSection } from './RecentSection';
import { UpcomingSection } from './UpcomingSection';
import { useChallenges } from './useChallenges';

/** With their title. */
const BOOKINGS_HEIGHT = 190;

/** Fendra's activity log has a tab of its own; here bookings and the latest activities take its place. */
export function FendraOverview() {
  const dispatch = useAppDispatch();
  const refresh = useRefreshing(() => dispatch(loadOverviewLists()), isOverviewBusy);
  const { awaited } = useChallenges();
  const bookings = use(BookingContext);
  // Bookings are left out, since they have a loading state of their own further down.
  const loading = useAppSelector((state) =>
    isBusy(state, hubPageLoading.programs, upcomingActivitiesLoading, recentActivitiesLoading),
  );
  // After a sign-in nothing is known yet, which must not pass for having no coach and no plans.
  const [held, setHeld] = useState(use(NewcomerContext));
  // Goes one way: once `held` is false, a later refresh does not bring the loading page back, and
  // setting state while rendering cannot loop.
  if (held && !awaited && !loading) setHeld(false);

  if (held) {
    return (
      <RefreshableScrollView {...refresh} contentContainerStyle={styles.page}>
        <LoadingState />
      </RefreshableScrollView>
    );
  }
  // While the first bookings load, the recent activities wait with them, so they are not pushed
  // down afterwards. A reload with bookings at hand leaves both in place.
  return (
    <RefreshableScrollView {...refresh}>
      <ChallengeSection />
      <NoCoach variant="fendra" />
      <ProgramSection variant="fendra" />
      <UpcomingSection paged />
      {bookings.loading && allBookings(bookings).length === 0 ? (
        <LoadingState height={BOOKINGS_HEIGHT} />
      ) : (
        <>
          <BookingSection />
          <RecentSection doRefresh={refresh.onRefresh} />
        </>
      )}
    </RefreshableScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
