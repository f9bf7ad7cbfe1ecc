import { PlannedCard } from '@/features/diary/components/PlannedCard';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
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
  // They may have been loaded yesterday.
  const upcoming = loaded.filter(({ data }) => data.date >= today);
  if (upcoming.length === 0) return null;

  return (
    <>
      <SectionTitle text={strings('home.upcoming_activities_title')} />
      <CardStrip
        items={upcoming}
        keyOf={entryKey}
        renderCard={(activity) => <PlannedCard activity={activity} style={{ width: 180, height }} />}
        onEndReached={paged ? () => dispatch(loadMoreUpcoming()) : undefined}
      />
    </>
  );
}
