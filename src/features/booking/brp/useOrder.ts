import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { BrpPurchaseService, refusalOf } from '@/api/booking/BrpPurchaseService';
import type { BrpOrder, CustomerValuecard, Purchase } from '@/api/booking/purchaseRecords';
import { serverCache } from '@/api/serverCache';
import { strings } from '@/i18n/strings';
import {
  awaitBooking,
  endEarlierPayment,
  giveUpOrder,
  isClaimed,
  isPaymentDoubted,
  lookAtPayment,
  thankFor,
} from '@/store/booking/brp/payment';
import { readAgain } from '@/store/booking/brp/readAgain';
import { BRP_ORDER_CHANGED, BRP_PAYMENT_OPENED } from '@/store/booking/brp/reducer';
import { showFailure, showMessage } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useReturn } from '@/ui/lists/useReturn';

export const productOf = (purchase: Purchase) => purchase.service ?? purchase.valuecardProduct;

function addProduct(orderId: number, purchase: Purchase): Promise<BrpOrder> {
  if (!purchase.service) return BrpPurchaseService.addValuecardProductToOrder(orderId, purchase.valuecardProduct.id);
  const { service, timeslot, resource } = purchase;
  return BrpPurchaseService.addServiceProductToOrder(orderId, service.id, timeslot.duration.start, resource?.id);
}

export interface OrderEvents {
  /** There is a new order, of which no part has been paid. */
  onOpen: () => void;
  onPaid: () => void;
  /** It cannot be bought any more. */
  leave: () => void;
}

/**
 * The order that holds what a checkout sells, for as long as the screen is open. After a payment page only the booking
 * system knows whether it has been paid: nothing can be pressed until it has said so.
 */
export function useOrder(purchase: Purchase, { onOpen, onPaid, leave }: OrderEvents) {
  const dispatch = useAppDispatch();
  const held = useRef<number>(undefined);
  const hasLeft = useRef(false);
  const looking = useRef<Promise<boolean>>(undefined);
  const [order, setOrder] = useState<BrpOrder>();
  const [state, setState] = useState<'ready' | 'checking' | 'confirming' | 'unknown'>('checking');
  const isPaying = useAppSelector(({ brp }) => !!brp.payment || brp.claimed.some((one) => one.order === order?.id));
  const isDoubted = useAppSelector(isPaymentDoubted);

  const show = (latest: BrpOrder) => {
    setOrder(latest);
    dispatch(BRP_ORDER_CHANGED(latest));
  };

  /** Asks for the price. While it isn't known, an order with nothing left to pay need not have been paid. */
  async function refresh(id: number): Promise<BrpOrder | undefined> {
    const latest = await BrpPurchaseService.refreshOrder(id).catch(() => undefined);
    if (latest) show(latest);
    else dispatch(BRP_ORDER_CHANGED({ id }));
    return latest;
  }

  async function open(): Promise<void> {
    setState('checking');
    if (!(await dispatch(endEarlierPayment()))) return setState('unknown');
    if (hasLeft.current) return;
    try {
      const { id } = await BrpPurchaseService.createOrder(purchase.businessUnit);
      if (hasLeft.current) return void dispatch(giveUpOrder(id));
      held.current = id;
      onOpen();
      show(await addProduct(id, purchase));
      setState('ready');
    } catch (failure) {
      if (hasLeft.current) return;
      const isTaken = purchase.service && refusalOf(failure);
      showMessage(strings('failed'), strings(isTaken ? 'vdl.errors.5033' : 'connection_error'), leave);
      readAgain('serviceProductSuggestions');
    }
  }

  async function confirm(id: number): Promise<void> {
    setState('confirming');
    const ending = await dispatch(awaitBooking(id));
    if (!ending) return setState('unknown');
    const { name } = productOf(purchase);
    if (ending === 'late') {
      // First, or a look at the bank's app would start the checking anew beneath the message.
      if (!hasLeft.current) leave();
      return showMessage(name, strings('booking.payment_late'));
    }
    held.current = undefined;
    if (!hasLeft.current) onPaid();
    else if (ending === 'paid') thankFor(name);
  }

  async function look(): Promise<boolean> {
    if (held.current === undefined) {
      await open();
      return false;
    }
    if (dispatch(isClaimed(held.current))) {
      await confirm(held.current);
      return false;
    }
    setState('checking');
    const ending = await dispatch(lookAtPayment());
    if (ending === 'paid') {
      held.current = undefined;
      if (hasLeft.current) thankFor(productOf(purchase).name);
      else onPaid();
    } else if (ending === 'gone') {
      held.current = undefined;
      if (!hasLeft.current) await open();
    } else {
      setState(ending ? 'ready' : 'unknown');
      return !!ending;
    }
    return false;
  }

  /** Finds out how the payment page has ended. Resolves to whether the order is still to be paid. */
  const settle = (): Promise<boolean> => {
    // One at a time, or there would be two orders.
    const work = looking.current ?? look().finally(() => (looking.current = undefined));
    looking.current = work;
    return work;
  };

  const giveUp = async () => {
    const id = held.current;
    held.current = undefined;
    if (id !== undefined) await dispatch(giveUpOrder(id));
  };
  const start = useEffectEvent(() => void settle());
  const end = useEffectEvent(() => void giveUp());
  useEffect(() => {
    hasLeft.current = false;
    start();
    return () => {
      hasLeft.current = true;
      end();
    };
  }, []);
  useReturn(() => isPaying && settle());

  return {
    order,
    show,
    refresh,
    state: state === 'checking' && isDoubted ? 'confirming' : state,
    settle,

    /** Begins anew, with nothing set aside. */
    async restart() {
      await giveUp();
      await settle();
    },

    /** Hands over the address of the page that takes the payment, if the member still `agrees` to the latest price. */
    async pay(
      method: number,
      phone: string,
      agrees: (latest: BrpOrder) => boolean,
      openPage: (address: string) => unknown,
    ) {
      // An earlier payment may have come through since.
      if (!order || (isPaying && !(await settle()))) return;
      const latest = await refresh(order.id);
      if (hasLeft.current) return;
      if (!latest) return showFailure();
      if (!agrees(latest)) return;
      const { id, leftToPay } = latest;
      const { name } = productOf(purchase);
      const cards = serverCache.getQueryData<CustomerValuecard[]>(['valuecards'])?.map((card) => card.id);
      dispatch(BRP_PAYMENT_OPENED({ order: id, name, left: leftToPay?.amount ?? 0, cards }));
      const address = await BrpPurchaseService.getPurchaseLinkForOrder(id, method, phone).catch(() => undefined);
      // Whoever has left meanwhile has given up the order.
      if (hasLeft.current) return;
      if (!address) return showFailure();
      // It stays so until the page has been left, and its end is known.
      setState('checking');
      openPage(address);
    },
  };
}
