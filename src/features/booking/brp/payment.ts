import { BrpPurchaseService } from '@/api/booking/BrpPurchaseService';
import { BrpShopService } from '@/api/booking/BrpShopService';
import type { BrpOrder } from '@/api/booking/purchaseRecords';
import { ResponseError } from '@/api/ResponseError';
import { strings } from '@/i18n/strings';
import { BRP_PAYMENT_ENDED, type BrpPayment } from '@/store/booking/brp/reducer';
import { showMessage } from '@/store/dialogs';
import type { Thunk } from '@/store/types';
import { readAgain } from './readAgain';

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

/**
 * Asks how the payment page that was open last has ended, however the member left it. Without an answer, nothing may be
 * paid or deleted yet. "over" means that there is no such page, or that someone else has been told of its end.
 */
export const lookAtPayment = (): Thunk<Ending | 'over' | undefined> => async (dispatch, getState) => {
  const { payment } = getState().brp;
  if (!payment) return 'over';
  const ending = await endingOf(payment).catch(() => undefined);
  if (getState().brp.payment?.order !== payment.order) return 'over';
  if (ending === 'paid' || ending === 'gone') dispatch(BRP_PAYMENT_ENDED());
  if (ending === 'paid') readAgain('serviceBookings', 'serviceProductSuggestions', 'valuecards');
  return ending;
};

/** Deletes an order, and with it the time that it held; but not one that has been paid, of which the member hears. */
export const giveUpOrder =
  (id: number): Thunk =>
  async (dispatch, getState) => {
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
    if (payment?.order === id) dispatch(BRP_PAYMENT_ENDED());
    readAgain('serviceProductSuggestions');
  };

/** Ends what an earlier checkout had to leave open, as when the app was closed on the payment page. Tells whether it could. */
export const endEarlierPayment = (): Thunk<boolean> => async (dispatch, getState) => {
  const { payment } = getState().brp;
  if (payment) await dispatch(giveUpOrder(payment.order));
  return !getState().brp.payment;
};
