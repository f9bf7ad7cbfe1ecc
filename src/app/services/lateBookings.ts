import { reportError } from '@/platform/reports';
import { isLate } from '@/store/booking/brp/reducer';
import type { Thunk } from '@/store/types';

/** Asks for what was paid but not booked yet. Most members never have such a payment, and don't load the code for it. */
export const askForLateBookings = (): Thunk => async (dispatch, getState) => {
  if (!getState().brp.orders.some(isLate)) return;
  await import('@/store/booking/brp/payment').then(
    (payment) => dispatch(payment.lookAtLateBookings()),
    (error) => reportError('Could not look at late bookings', error),
  );
};
