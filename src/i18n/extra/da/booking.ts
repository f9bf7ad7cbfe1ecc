import type { booking as english } from '../en/booking';

export const booking: typeof english = {
  no_free_times: 'Ingen ledige tider i denne uge.',
  no_bookings: 'Du har ikke reserveret noget endnu.',
};
