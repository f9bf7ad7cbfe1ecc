import { subscribe } from '../../graphql/subscribe';

const BOOKINGS_CHANGED = 'subscription BookingsChanged($externalId: Int!) { bookingsChanged(externalId: $externalId) }';

/** Calls back when an own booking has changed, or may have. Returns how to end it. */
export const openBookingLine = (externalId: number, onChange: () => void): (() => void) =>
  subscribe(BOOKINGS_CHANGED, { externalId }, onChange);
