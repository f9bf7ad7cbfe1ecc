import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { BrpPurchaseService, refusalOf } from '@/api/booking/BrpPurchaseService';
import type { BrpOrder, CardReservation, CustomerValuecard, Purchase } from '@/api/booking/purchaseRecords';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { useSubmit } from '@/lib/useSubmit';
import { showFailure, showMessage } from '@/store/dialogs';
import { readAgain } from './readAgain';

const couponRefusals: Partial<Record<string, TextKey>> = {
  COUPON_NOT_APPLICABLE: 'vdl.booking.discount_code_not_applicable',
};

/** No code means that the request got no answer. */
function couponErrorOf(failure: unknown): string {
  const code = refusalOf(failure);
  return strings(code ? (couponRefusals[code] ?? 'vdl.booking.discount_code_not_valid') : 'connection_error').trim();
}

/** Gives up an unpaid order, and with it the time that it held. */
const deleteOrder = (id: number) =>
  BrpPurchaseService.deleteOrder(id).then(
    () => readAgain('serviceProductSuggestions'),
    () => {},
  );

function addProduct(orderId: number, purchase: Purchase): Promise<BrpOrder> {
  if (!purchase.service) return BrpPurchaseService.addValuecardProductToOrder(orderId, purchase.valuecardProduct.id);
  const { service, timeslot, resource } = purchase;
  return BrpPurchaseService.addServiceProductToOrder(orderId, service.id, timeslot.duration.start, resource?.id);
}

type Task = 'card' | 'coupon' | 'payment';

/**
 * The order of one checkout, which holds the product for as long as the screen is open. It takes one change at a time:
 * a press that comes during another is ignored.
 */
export function useCheckout(purchase: Purchase, leave: () => void) {
  /** The order that the service holds for this screen, unless it has been paid. */
  const held = useRef<number>(undefined);
  const [order, setOrder] = useState<BrpOrder>();
  const [reservations, setReservations] = useState<readonly CardReservation[]>([]);
  const [coupon, setCoupon] = useState('');
  const [couponError, setCouponError] = useState('');
  const [task, setTask] = useState<Task>();

  const open = useEffectEvent(async (hasLeft: () => boolean) => {
    try {
      const { id } = await BrpPurchaseService.createOrder(purchase.businessUnit);
      if (hasLeft()) return void deleteOrder(id);
      held.current = id;
      setOrder(await addProduct(id, purchase));
    } catch (failure) {
      if (hasLeft()) return;
      const isTaken = purchase.service && refusalOf(failure);
      showMessage(strings('failed'), strings(isTaken ? 'vdl.errors.5033' : 'connection_error'), leave);
      readAgain('serviceProductSuggestions');
    }
  });
  useEffect(() => {
    let hasLeft = false;
    void open(() => hasLeft);
    return () => {
      hasLeft = true;
      if (held.current !== undefined) void deleteOrder(held.current);
    };
  }, []);

  const change = useSubmit(async (kind: Task, work: (order: BrpOrder) => Promise<void>) => {
    if (!order) return;
    setTask(kind);
    await work(order);
    setTask(undefined);
  });

  async function refresh(id: number): Promise<BrpOrder | undefined> {
    const latest = await BrpPurchaseService.refreshOrder(id).catch(() => undefined);
    if (latest) setOrder(latest);
    return latest;
  }

  return {
    order,
    reservations,
    coupon,
    couponError,
    task,

    /** Sets a value card aside for the order, or no longer. `onFree` follows when nothing is left to pay. */
    toggleCard: (card: CustomerValuecard, onFree: () => void) =>
      change.run('card', async ({ id }) => {
        const reserved = reservations.find(({ valueCard }) => valueCard.id === card.id);
        try {
          if (reserved) {
            await BrpPurchaseService.removeValueCardFromOrder(id, reserved.id);
            setReservations(reservations.filter((one) => one !== reserved));
          } else {
            setReservations([...reservations, await BrpPurchaseService.addValueCardToOrder(id, card.number)]);
          }
        } catch {
          showFailure();
        }
        if ((await refresh(id))?.price?.amount === 0) onFree();
      }),

    /** Ends with whether it was taken, through `onTaken`. */
    addCoupon: (name: string, onTaken: () => void) =>
      change.run('coupon', async ({ id }) => {
        setCouponError('');
        try {
          setOrder(await BrpPurchaseService.addCouponToOrder(id, name));
          setCoupon(name);
          onTaken();
        } catch (failure) {
          setCouponError(couponErrorOf(failure));
        }
      }),

    removeCoupon: () =>
      change.run('coupon', async ({ id }) => {
        setCouponError('');
        try {
          await BrpPurchaseService.removeCouponFromOrder(id, coupon);
          setCoupon('');
        } catch {
          setCouponError(strings('connection_error').trim());
        }
        await refresh(id);
      }),

    /** Hands over the address of the page that takes the payment. */
    pay: (method: number, phone: string, openPage: (address: string) => void) =>
      change.run('payment', async ({ id }) => {
        const address = await BrpPurchaseService.getPurchaseLinkForOrder(id, method, phone).catch(() => undefined);
        if (address) openPage(address);
        else showFailure();
      }),

    /** The order has been paid, and stays. */
    finishOrder: () => {
      held.current = undefined;
      readAgain('serviceBookings', 'serviceProductSuggestions', 'valuecards');
    },
  };
}
