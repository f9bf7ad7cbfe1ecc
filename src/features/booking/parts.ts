import { lazyPart } from '@/ui/lazyPart';

// What other areas show of the bookings.

export const FendraMyBookingCardListItem = lazyPart(() =>
  import('./components/FendraMyBookingCardListItem').then((m) => m.FendraMyBookingCardListItem),
);
