import { use } from 'react';
import { BookingContext } from '@/features/common/BookingContext';
import { byName } from '@/lib/byName';
import { selectHomeGym } from '@/store/gym/selectors';
import { useAppSelector } from '@/store/hooks';

/** The gyms whose classes can be chosen, by name, and the member's own among them. */
export function useChainGyms() {
  const { centers, centerStates, onRefresh } = use(BookingContext);
  const homeId = useAppSelector(selectHomeGym);
  const gyms = byName(
    centers
      .filter(({ hasGt, showInCenterSelection }) => hasGt && showInCenterSelection)
      .map(({ centerId, webName }) => ({ id: String(centerId), name: webName })),
  );
  return { gyms, homeId, homeGym: gyms.find(({ id }) => id === homeId), states: { ...centerStates, onRefresh } };
}
