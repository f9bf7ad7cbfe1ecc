import { useAppDispatch } from '@/store/hooks';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { isOverviewBusy, loadOverviewLists } from '../../overviewLoads';
import { useRefreshing } from '../useRefreshing';
import { BookingSection } from './BookingSection';
import { ChallengeSection } from './ChallengeSection';
import { NoCoach } from './NoCoach';
import { ProgramSection } from './ProgramSection';
import { RecentSection } from './RecentSection';
import { UpcomingSection } from './UpcomingSection';

/** Fendra's activity log has a tab of its own; here bookings and the latest activities take its place. */
export function FendraOverview() {
  const dispatch = useAppDispatch();
  const refresh = useRefreshing(() => dispatch(loadOverviewLists()), isOverviewBusy);
  return (
    <RefreshableScrollView {...refresh}>
      <ChallengeSection />
      <NoCoach variant="fendra" />
      <ProgramSection variant="fendra" />
      <UpcomingSection paged />
      <BookingSection />
      <RecentSection doRefresh={refresh.onRefresh} />
    </RefreshableScrollView>
  );
}
