import { BrpPurchaseService } from '@/api/booking/BrpPurchaseService';
import { BrpShopService } from '@/api/booking/BrpShopService';
import type { BrpOrder } from '@/api/booking/purchaseRecords';
import { ResponseError } from '@/api/ResponseError';
import { onSessionEnd, pause } from '@/api/session';
import { strings } from '@/i18n/strings';
import { closeScreen, isScreenOpen, screenOnTop } from '@/navigation/AppNavigation';
import { onAppReturn } from '@/platform/appReturn';
import { showMessage } from '../../dialogs';
import type { RootState, SyncThunk, Thunk } from '../../types';
import { readAgain } from './readAgain';
import { BRP_ORDER_CHANGED, BRP_ORDER_DROPPED, type BrpPayment, isLate, mayBePaid } from './reducer';

/** An order that is gone was deleted, or has run out. */
type Ending = 'paid' | 'unpaid' | 'gone';

export const nullIfGone = (failure: unknown) => {
  if (failure instanceof ResponseError && [400, 403, 404, 410, 422].includes(failure.status)) return null;
  throw failure;
};

async function endingOf({ order, goods, left, cards }: BrpPayment): Promise<Ending> {
  const latest: BrpOrder | null = await BrpPurchaseService.refreshOrder(order).catch(nullIfGone);
  if (latest?.leftToPay?.amount) return 'unpaid';
  if (latest && left > 0) return 'paid';
  // Where there was nothing to pay, only what was ordered tells whether it has been booked.
  const [bookings, held] = await Promise.all([BrpShopService.bookings(), BrpShopService.valuecards()]);
  const hasCome =
    bookings.some((one) => one.order?.id === order) ||
    // The member may have bought another card meanwhile.
    held.some(
      ({ id, valueCardProduct }) =>
        cards?.includes(id) === false && (goods === undefined || goods === `${valueCardProduct.id}`),
    );
  return hasCome ? 'paid' : latest ? 'unpaid' : 'gone';
}

export const findOrder = ({ brp }: RootState, id: number | undefined): BrpPayment | undefined =>
  brp.orders.find(({ order }) => order === id);

const KNOWN_WITHIN_MS = 30_000;
const ASKED_EVERY_MS = 2000;

/**
 * The booking system may book late what has been paid, so only after a while is an order believed to be unpaid or gone.
 * What a card or a coupon has covered can't be paid in the bank's app.
 */
export const isAwaited = ({ state, told, mayComeLate, left }: BrpPayment): boolean =>
  state === 'claimed' ? !told : state === 'doubted' && !!mayComeLate && left > 0;

let cameBackAt = 0;
onAppReturn(() => {
  cameBackAt = Date.now();
});

/** Notes how an order has ended, and tells the member unless its checkout, which is in view, does. */
const conclude =
  ({ order, page, name, state, told }: BrpPayment, ending: Ending): SyncThunk =>
  (dispatch) => {
    const tell = (message: string) => {
      // Its checkout may be open on another tab.
      if (page) closeScreen(page);
      showMessage(name, message);
    };
    if (ending === 'paid') {
      const isFollowed = !!page && page === screenOnTop();
      dispatch(BRP_ORDER_CHANGED({ order, state: 'paid', told: !isFollowed }));
      readAgain('serviceBookings', 'serviceProductSuggestions', 'valuecards');
      if (!isFollowed) tell(strings('shop.purchase_thank_you'));
    } else if (state === 'claimed' && !told) {
      dispatch(BRP_ORDER_CHANGED({ order, told: true }));
      tell(strings('booking.payment_late'));
    } else if (ending === 'gone') dispatch(BRP_ORDER_DROPPED({ order }));
    else if (state === 'doubted') dispatch(BRP_ORDER_CHANGED({ order, state: 'unpaid' }));
  };

const look =
  (id: number): Thunk<Ending | undefined> =>
  async (dispatch, getState) => {
    const begunAt = Date.now();
    for (;;) {
      const askedAt = Date.now();
      const payment = findOrder(getState(), id);
      if (!payment) return 'gone';
      const ending = await endingOf(payment).catch(() => undefined);
      // The payment page, a card or a coupon has changed what was asked about.
      if (findOrder(getState(), id) !== payment) continue;
      // The while begins anew when the member comes back, perhaps from their bank's app. Leaving for it may cut a look off.
      const isLate = askedAt - Math.max(begunAt, cameBackAt) >= KNOWN_WITHIN_MS;
      if (ending === 'paid' || isLate || !isAwaited(payment)) {
        if (ending) dispatch(conclude(payment, ending));
        return ending;
      }
      await pause(ASKED_EVERY_MS);
    }
  };

/** Those under way, by their order. They never end once the member has signed out. */
const looks = new Map<number, Promise<Ending | undefined>>();
onSessionEnd(() => looks.clear());

/**
 * Asks what has become of an order, and tells the member of what they don't see. Whoever asks meanwhile gets the same
 * answer. Without one, nothing may be paid or deleted yet.
 */
export const settleOrder =
  (id: number): Thunk<Ending | undefined> =>
  (dispatch) => {
    const work = looks.get(id) ?? dispatch(look(id)).finally(() => looks.delete(id));
    looks.set(id, work);
    return work;
  };

/** Deletes an order, and with it the time that it held; but never one that is paid, or may be. */
export const giveUpOrder =
  (id: number): Thunk =>
  async (dispatch, getState) => {
    const payment = findOrder(getState(), id);
    if (!payment || payment.state === 'claimed' || payment.state === 'paid') return;
    if (payment.state !== 'new' && (await dispatch(settleOrder(id))) !== 'unpaid') return;
    const latest = findOrder(getState(), id);
    if (!latest || mayBePaid(latest)) return;
    const isAnswered = await BrpPurchaseService.deleteOrder(id).then(
      () => true,
      // One that the system keeps must not stand in the way of every later purchase.
      (failure) => failure instanceof ResponseError,
    );
    if (!isAnswered) return;
    dispatch(BRP_ORDER_DROPPED({ order: id }));
    readAgain('serviceProductSuggestions');
  };

/** Ends what earlier checkouts had to leave open, as when the app was closed on the payment page. Tells whether it could. */
export const endEarlierPayment = (): Thunk<boolean> => async (dispatch, getState) => {
  const isOpen = (one: BrpPayment) => one.state === 'doubted' || !mayBePaid(one);
  const earlier = getState().brp.orders.filter((one) => isOpen(one) && !(one.page && isScreenOpen(one.page)));
  await Promise.all(earlier.map(({ order }) => dispatch(giveUpOrder(order))));
  return !earlier.some(({ order }) => {
    const latest = findOrder(getState(), order);
    return latest && latest.state !== 'new' && isOpen(latest);
  });
};

/** A service and its time are the same with another trainer, who is named last. */
const withoutTrainer = (goods?: string) => goods?.replace(/,[^,]*$/, '');

/** Whether the same may be paid already, in this order or another. Once that is known, it is bought again on purpose. */
export const mayPayTwice =
  (goods: string): SyncThunk<boolean> =>
  (_dispatch, getState) =>
    getState().brp.orders.some(
      (one) => withoutTrainer(one.goods) === withoutTrainer(goods) && one.state !== 'paid' && mayBePaid(one),
    );

/** The order of an earlier checkout that may yet be paid, and so still holds its `goods`: `page` goes on with it. */
export const takeUpOrder =
  (goods: string, page: string): Thunk<number | undefined> =>
  async (dispatch, getState) => {
    const kept = getState().brp.orders.find(
      (one) => one.goods === goods && one.state === 'unpaid' && !(one.page && isScreenOpen(one.page)),
    );
    if (!kept) return undefined;
    dispatch(BRP_ORDER_CHANGED({ order: kept.order, page }));
    await dispatch(settleOrder(kept.order));
    return findOrder(getState(), kept.order)?.order;
  };

/** Asks about all that was paid, or may have been, and is not booked yet. */
export const lookAtLateBookings = (): Thunk => async (dispatch, getState) => {
  const late = getState().brp.orders.filter(isLate);
  await Promise.all(late.map(({ order }) => dispatch(settleOrder(order))));
};
