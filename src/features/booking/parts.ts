import { lazyPart } from '@/ui/lazyPart';
import { bookingCard } from './components/bookingCard';

// What other areas show of the bookings.

export const FendraMyBookingCardListItem = lazyPart(
  () => import('./components/FendraMyBookingCardListItem').then((m) => m.FendraMyBookingCardListItem),
  { size: bookingCard },
);
