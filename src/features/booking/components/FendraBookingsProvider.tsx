import { type ReactNode, useEffect, useState } from 'react';
import { BookingContext, type Bookings, noBookings } from '@/features/common/BookingContext';
import { selectChainNumber } from '@/store/gym/selectors';
import { useAppSelector } from '@/store/hooks';

const awaited: Bookings = { ...noBookings, loading: true, centerStates: { loading: true } };

/**
 * The member's own bookings and the chain's gyms, for every screen. Classes are not among them, or each day that someone
 * leafs to would redraw them all. It is part of the start, so what asks for the bookings is fetched on its own.
 */
export function FendraBookingsProvider({ children }: { children: ReactNode }) {
  const memberId = useAppSelector(selectChainNumber);
  const [bookings, setBookings] = useState(memberId ? awaited : noBookings);

  useEffect(() => {
    if (!memberId) return;
    let stop: (() => void) | undefined;
    let isOver = false;
    const follow = async () => {
      setBookings(awaited);
      const code = await import('../chain/followBookings').catch(() => undefined);
      if (isOver) return;
      if (code) stop = code.followBookings(memberId, (change) => setBookings((held) => ({ ...held, ...change })));
      else setBookings({ ...noBookings, failed: true, centerStates: { failed: true }, onRefresh: follow });
    };
    void follow();
    return () => {
      isOver = true;
      stop?.();
      setBookings(noBookings);
    };
  }, [memberId]);

  return <BookingContext value={bookings}>{children}</BookingContext>;
}
