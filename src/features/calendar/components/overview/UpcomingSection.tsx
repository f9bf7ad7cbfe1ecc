/*
 * Draws the planned activities from today on as a strip of cards, and disappears when none is
 * left. The list is filtered on each render and the store keeps it whole.
 */
import { PlannedCard } from '@/features/diary/components/PlannedCard';
import { strings } from '@/i18n/strings';
import { hasFailed } from '@/store/busy';
import { loadUpcomingActivities, upcomingActivitiesLoading } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useRetryOnReturn } from '@/ui/lists/useRetryOnReturn';
import { useTextScale } from '@/ui/text/useTextScale';
import { useToday } from '@/ui/useNow';
import { entryKey } from '../../entries';
import { loadMoreUpcoming } from '../../overviewLoads';
import { CardStrip } from './CardStrip';
import { SectionTitle } from './SectionTitle';
import { CARD_HEIGHTS } from './sizes';

/** What is planned for the coming week. */
export function UpcomingSection({ paged }: { paged: boolean }) {
  const dispatch = useAppDispatch();
  const today = useToday();
  const height = CARD_HEIGHTS.upcoming * useTextScale();
  const loaded = useAppSelector((state) => state.home.upcomingActivities);
  const failed = useAppSelector((state) => hasFailed(state, upcomingActivitiesLoading));
  // Stands before the early return because hooks must run on every render, and so an empty section
  // whose load failed also asks again. Nothing here shows the failure itself.
  useRetryOnReturn(failed ? () => dispatch(loadUpcomingActivities()) : undefined);
  // They may have been loaded yesterday.
  const upcoming = loaded.filter(({ data }) => data.date >= today);
  if (upcoming.length === 0) return null;

  // Without `paged` the strip gets no end handler, so it stays at what the first load brought.
  return (
    <>
      <SectionTitle text={strings('home.upcoming_activities_title')} />
      <CardStrip
        items={upcoming}
        keyOf={entryKey}
        renderCard={(activity) => <PlannedCard activity={activity} isWide width={270} style={{ height }} />}
        onEndReached={paged ? () => dispatch(loadMoreUpcoming()) : undefined}
      />
    </>
  );
}
