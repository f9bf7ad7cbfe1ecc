import { useState } from 'react';
import { BrpPurchaseService, refusalOf } from '@/api/booking/BrpPurchaseService';
import type { BrpOrder, CustomerValuecard, Purchase } from '@/api/booking/purchaseRecords';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { useSubmit } from '@/lib/useSubmit';
import { readAgain } from '@/store/booking/brp/readAgain';
import { BRP_ORDER_CHANGED } from '@/store/booking/brp/reducer';
import { showFailure, showMessage } from '@/store/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { type OrderEvents, useOrder } from './useOrder';

const couponRefusals: Partial<Record<string, TextKey>> = {
  COUPON_NOT_APPLICABLE: 'vdl.booking.discount_code_not_applicable',
};

/** No code means that the request got no answer. */
function couponErrorOf(failure: unknown): string {
  const code = refusalOf(failure);
  return strings(code ? (couponRefusals[code] ?? 'vdl.booking.discount_code_not_valid') : 'connection_error').trim();
}

const leftOf = ({ leftToPay }: BrpOrder) => leftToPay?.amount ?? 0;

const errorOf = (work: Promise<unknown>): Promise<unknown> =>
  work.then(
    () => undefined,
    (error) => error,
  );

/** Of a card that is set aside, and how to give it back, unless the answer that told so was lost. */
interface Reservation {
  card: number;
  id?: number;
}

type Task = 'card' | 'coupon' | 'payment';

/** What a member can do in a checkout. It takes one change at a time: a press that comes during another is ignored. */
export function useCheckout(purchase: Purchase, onPaid: OrderEvents['onPaid']) {
  const dispatch = useAppDispatch();
  const [reservations, setReservations] = useState<readonly Reservation[]>([]);
  /** Neither its reservation nor the price after it was answered. */
  const [doubtedCard, setDoubtedCard] = useState<number>();
  const [coupon, setCoupon] = useState('');
  const [couponError, setCouponError] = useState('');
  const [task, setTask] = useState<Task>();
  const onOpen = () => {
    setReservations([]);
    setDoubtedCard(undefined);
    setCoupon('');
  };
  const { order, state, show, refresh, restart, settle, pay } = useOrder(purchase, { onOpen, onPaid });

  /** Whether a card in doubt pays shows in the price. Resolves to whether the press that came after it may go on. */
  async function isCardSettled(shown: BrpOrder): Promise<boolean> {
    if (doubtedCard === undefined) return true;
    const latest = await refresh(shown.id);
    if (latest === undefined) showFailure();
    if (!latest) return false;
    setDoubtedCard(undefined);
    if (leftOf(latest) >= leftOf(shown)) return true;
    // A card that isn't ticked pays nothing: the member sees the new price, and what makes it, before they go on.
    setReservations([...reservations, { card: doubtedCard }]);
    return false;
  }

  const change = useSubmit(async (kind: Task, work: (order: BrpOrder) => Promise<void>) => {
    if (!order || state !== 'ready') return;
    setTask(kind);
    if (await isCardSettled(order)) {
      // From now on a price that has been covered need not have been paid.
      if (kind !== 'payment') dispatch(BRP_ORDER_CHANGED({ order: order.id, left: 0 }));
      await work(order);
    }
    setTask(undefined);
  });

  return {
    order,
    state,
    settle,
    reservations,
    coupon,
    couponError,
    task,

    /** Sets a value card aside for the order, or no longer. `onFree` follows when nothing is left to pay. */
    toggleCard: (card: CustomerValuecard, onFree: () => void) =>
      change.run('card', async ({ id, leftToPay }) => {
        const reserved = reservations.find((one) => one.card === card.id);
        if (reserved && reserved.id === undefined) return restart(id);
        const others = reservations.filter((one) => one !== reserved);
        const take = (reservation?: number) =>
          setReservations(reserved ? others : [...others, { card: card.id, id: reservation }]);

        const failure = await errorOf(
          reserved?.id === undefined
            ? BrpPurchaseService.addValueCardToOrder(id, card.number).then((reply) => take(reply.id))
            : BrpPurchaseService.removeValueCardFromOrder(id, reserved.id).then(() => take()),
        );
        const latest = await refresh(id);
        if (latest === null) return;
        const hasNewPrice = latest && latest.leftToPay?.amount !== leftToPay?.amount;
        // Only the answer was lost, now or at an earlier try.
        const refusal = refusalOf(failure);
        if (failure && (hasNewPrice || refusal === 'VALUE_CARD_RESERVED')) take();
        else if (refusal !== undefined && !reserved) {
          showMessage(strings('failed'), strings('booking.card_refused'));
          // It may have been emptied elsewhere.
          readAgain('valuecards');
        } else if (failure) {
          setDoubtedCard(latest || reserved ? undefined : card.id);
          showFailure();
        }
        if (latest?.price?.amount === 0) onFree();
      }),

    /** Resolves to whether it was taken, through `onTaken`. */
    addCoupon: (name: string, onTaken: () => void) =>
      change.run('coupon', async ({ id }) => {
        setCouponError('');
        try {
          show(await BrpPurchaseService.addCouponToOrder(id, name));
        } catch (failure) {
          const latest = await refresh(id);
          if (latest === null) return;
          // Perhaps only the answer was lost.
          const isTaken = refusalOf(failure) === undefined && latest?.couponDiscount?.amount;
          if (!isTaken) return setCouponError(couponErrorOf(failure));
        }
        setCoupon(name);
        onTaken();
      }),

    removeCoupon: () =>
      change.run('coupon', async ({ id }) => {
        setCouponError('');
        const failure = await errorOf(BrpPurchaseService.removeCouponFromOrder(id, coupon));
        const latest = await refresh(id);
        if (latest === null) return;
        if (!failure || (latest && !latest.couponDiscount?.amount)) setCoupon('');
        else setCouponError(strings('connection_error').trim());
      }),

    pay: (method: number, phone: string, openPage: (paymentUrl: string, order: number) => unknown) =>
      change.run('payment', async (shown) => {
        // Of a ticked card, the price may not have come yet.
        const agrees = (latest: BrpOrder) =>
          leftOf(latest) === leftOf(shown) || (leftOf(latest) < leftOf(shown) && reservations.length > 0);
        await pay(method, phone, agrees, openPage);
      }),
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
