import { type ReactNode, useEffect, useState } from 'react';
import { BookingContext, type Bookings, noBookings } from '@/features/common/BookingContext';
import { hasFailed, isBusy } from '@/store/busy';
import { selectChainNumber } from '@/store/gym/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadMember, userLoading } from '@/store/user/actions';
import { selectIsUnknown } from '@/store/user/selectors';

const awaited: Bookings = { ...noBookings, loading: true, centerStates: { loading: true } };
const missed: Bookings = { ...noBookings, failed: true, centerStates: { failed: true } };

/** Of someone whose bookings nobody can ask for: most often they are no member of the chain, and have none. */
function useNumberless(): Bookings {
  const dispatch = useAppDispatch();
  const isUnknown = useAppSelector(selectIsUnknown);
  const failed = useAppSelector((state) => hasFailed(state, userLoading) && !isBusy(state, userLoading));
  if (!isUnknown) return noBookings;
  return failed ? { ...missed, onRefresh: () => dispatch(loadMember()) } : awaited;
}

/**
 * The member's own bookings and the chain's gyms, for every screen. Classes are not among them, or each day that someone
 * leafs to would redraw them all. It is part of the start, so what asks for the bookings is fetched on its own.
 */
export function FendraBookingsProvider({ children }: { children: ReactNode }) {
  const memberId = useAppSelector(selectChainNumber);
  const numberless = useNumberless();
  const [bookings, setBookings] = useState(awaited);

  useEffect(() => {
    if (!memberId) return;
    let stop: (() => void) | undefined;
    let isOver = false;
    const follow = async () => {
      setBookings(awaited);
      const code = await import('../chain/followBookings').catch(() => undefined);
      if (isOver) return;
      if (code) stop = code.followBookings(memberId, (change) => setBookings((held) => ({ ...held, ...change })));
      else setBookings({ ...missed, onRefresh: follow });
    };
    void follow();
    return () => {
      isOver = true;
      stop?.();
      setBookings(awaited);
    };
  }, [memberId]);

  return <BookingContext value={memberId ? bookings : numberless}>{children}</BookingContext>;
}
