import { reportError } from '@/platform/reports';
import type { Thunk } from '@/store/types';

/** Asks for what was paid but not booked yet. Most members never have such a payment, and don't load the code for it. */
export const askForLateBookings = (): Thunk => async (dispatch, getState) => {
  if (!getState().brp.orders.some(({ state }) => state === 'claimed')) return;
  await import('@/store/booking/brp/payment').then(
    (payment) => dispatch(payment.lookAtLateBookings()),
    (error) => reportError('Could not look at late bookings', error),
  );
};
