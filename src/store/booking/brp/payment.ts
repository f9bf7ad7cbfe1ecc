import { BrpPurchaseService } from '@/api/booking/BrpPurchaseService';
import { BrpShopService } from '@/api/booking/BrpShopService';
import type { BrpOrder } from '@/api/booking/purchaseRecords';
import { ResponseError } from '@/api/ResponseError';
import { pause } from '@/api/session';
import { strings } from '@/i18n/strings';
import { onAppReturn } from '@/platform/appReturn';
import { busyFlag, isBusy } from '../../busy';
import { showMessage } from '../../dialogs';
import type { RootState, SyncThunk, Thunk } from '../../types';
import { whileBusy } from '../../work';
import { readAgain } from './readAgain';
import { BRP_PAYMENT_DOUBTED, BRP_PAYMENT_ENDED, type BrpPayment } from './reducer';

/** Tells a member who has left the checkout that what they bought is theirs. */
export const thankFor = (name: string) => showMessage(name, strings('shop.purchase_thank_you'));

/** An order that is gone was deleted, or has run out. */
type Ending = 'paid' | 'unpaid' | 'gone';

const nullIfGone = (failure: unknown) => {
  if (failure instanceof ResponseError && [403, 404, 410].includes(failure.status)) return null;
  throw failure;
};

async function endingOf({ order, left, cards }: BrpPayment): Promise<Ending> {
  const latest: BrpOrder | null = await BrpPurchaseService.refreshOrder(order).catch(nullIfGone);
  if (latest?.leftToPay?.amount) return 'unpaid';
  if (latest && left > 0) return 'paid';
  // Where there was nothing to pay, only what was ordered tells whether it has been booked.
  const [bookings, held] = await Promise.all([BrpShopService.bookings(), BrpShopService.valuecards()]);
  const hasCome =
    bookings.some((one) => one.order?.id === order) || held.some(({ id }) => cards?.includes(id) === false);
  return hasCome ? 'paid' : latest ? 'unpaid' : 'gone';
}

const openPayments = ({ brp: { payment, claimed } }: RootState) => (payment ? [payment, ...claimed] : claimed);

/**
 * Asks how a payment page has ended, however the member left it. Without an answer, nothing may be paid or deleted yet.
 * "over" means that there is no such page, or that someone else has been told of its end.
 */
const lookAt =
  (payment: BrpPayment | null | undefined): Thunk<Ending | 'over' | undefined> =>
  async (dispatch, getState) => {
    if (!payment) return 'over';
    const { order } = payment;
    const ending = await endingOf(payment).catch(() => undefined);
    if (!openPayments(getState()).some((one) => one.order === order)) return 'over';
    if (ending === 'paid') {
      dispatch(BRP_PAYMENT_ENDED({ order }));
      readAgain('serviceBookings', 'serviceProductSuggestions', 'valuecards');
    }
    return ending;
  };

const claimOf = ({ brp }: RootState, id: number | undefined) => brp.claimed.find(({ order }) => order === id);

/** Whether the payment page has called an order paid. Such an order is never deleted, nor paid again. */
export const isClaimed =
  (id: number | undefined): SyncThunk<boolean> =>
  (_dispatch, getState) =>
    claimOf(getState(), id) !== undefined;

const KNOWN_WITHIN_MS = 30_000;
const ASKED_EVERY_MS = 2000;

let cameBackAt = 0;
onAppReturn(() => {
  cameBackAt = Date.now();
});

/**
 * The booking system may book late what has been paid, so only after a while is an order believed to be unpaid or gone.
 * That while begins anew when the member comes back, perhaps from their bank's app. Leaving for it may cut a look off.
 */
const lookLonger =
  (id: number): Thunk<Ending | 'over' | undefined> =>
  async (dispatch, getState) => {
    const begunAt = Date.now();
    for (;;) {
      const askedAt = Date.now();
      const ending = await dispatch(lookAt(openPayments(getState()).find(({ order }) => order === id)));
      const isLate = askedAt - Math.max(begunAt, cameBackAt) >= KNOWN_WITHIN_MS;
      if (ending === 'paid' || ending === 'over' || isLate) return ending;
      await pause(ASKED_EVERY_MS);
    }
  };

/** Whoever asks for a late booking also tells the member of it, so only one does at a time. */
const asking = (order: number) => busyFlag(`lateBooking ${order}`);

/** Whether it takes a while to find out how the last payment page has ended. */
export const isPaymentDoubted = (state: RootState): boolean =>
  !!state.brp.payment && isBusy(state, asking(state.brp.payment.order));

/** The page that was open last. */
export const lookAtPayment = (): Thunk<Ending | 'over' | undefined> => async (dispatch, getState) => {
  const order = getState().brp.payment?.order;
  while (isPaymentDoubted(getState())) await pause(ASKED_EVERY_MS);
  const { payment } = getState().brp;
  if (!payment || payment.order !== order) return 'over';
  const ending = await dispatch(payment.mayComeLate ? whileBusy(asking(order), lookLonger(order)) : lookAt(payment));
  if (ending === 'unpaid') dispatch(BRP_PAYMENT_DOUBTED({ mayComeLate: false }));
  if (ending === 'gone') dispatch(BRP_PAYMENT_ENDED(payment));
  return ending;
};

/** For what the payment page has called paid. "late" means that it isn't booked after a while. */
export const awaitBooking = (id: number): Thunk<'paid' | 'late' | 'over' | undefined> =>
  whileBusy(asking(id), async (dispatch) => {
    const ending = await dispatch(lookLonger(id));
    return ending === 'unpaid' || ending === 'gone' ? 'late' : ending;
  });

/** Asks once about all that was still not booked after that while, and tells the member of what has been since. */
export const lookAtLateBookings = (): Thunk => async (dispatch, getState) => {
  for (const payment of getState().brp.claimed) {
    const flag = asking(payment.order);
    if (isBusy(getState(), flag)) continue;
    const ending = await dispatch(whileBusy(flag, lookAt(payment)));
    if (ending === 'paid') thankFor(payment.name);
    if (ending === 'gone') dispatch(BRP_PAYMENT_ENDED(payment));
  }
};

/** Deletes an order, and with it the time that it held; but not one that has been paid, of which the member hears. */
export const giveUpOrder =
  (id: number): Thunk =>
  async (dispatch, getState) => {
    if (dispatch(isClaimed(id))) return;
    const { payment } = getState().brp;
    if (payment?.order === id) {
      const ending = await dispatch(lookAtPayment());
      if (ending === 'paid') thankFor(payment.name);
      if (ending !== 'unpaid') return;
    }
    const isAnswered = await BrpPurchaseService.deleteOrder(id).then(
      () => true,
      // One that the system keeps must not stand in the way of every later purchase.
      (failure) => failure instanceof ResponseError,
    );
    if (!isAnswered) return;
    dispatch(BRP_PAYMENT_ENDED({ order: id }));
    readAgain('serviceProductSuggestions');
  };

/** Ends what an earlier checkout had to leave open, as when the app was closed on the payment page. Tells whether it could. */
export const endEarlierPayment = (): Thunk<boolean> => async (dispatch, getState) => {
  const { payment } = getState().brp;
  if (payment) await dispatch(giveUpOrder(payment.order));
  return !getState().brp.payment;
};
