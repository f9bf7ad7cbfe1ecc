import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { BrpPurchaseService, refusalOf } from '@/api/booking/BrpPurchaseService';
import type { BrpOrder, CustomerValuecard, Purchase } from '@/api/booking/purchaseRecords';
import { serverCache } from '@/api/serverCache';
import { strings } from '@/i18n/strings';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import {
  endEarlierPayment,
  findOrder,
  giveUpOrder,
  isAwaited,
  mayPayTwice,
  nullIfGone,
  settleOrder,
  takeUpOrder,
} from '@/store/booking/brp/payment';
import { readAgain } from '@/store/booking/brp/readAgain';
import { BRP_ORDER_CHANGED, BRP_ORDER_MADE, mayBePaid } from '@/store/booking/brp/reducer';
import { showFailure, showMessage } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { wantsToPayAgain } from '@/store/shop/paidPages';
import { useReturn } from '@/ui/lists/useReturn';

export const productOf = (purchase: Purchase) => purchase.service ?? purchase.valuecardProduct;

function addProduct(orderId: number, purchase: Purchase): Promise<BrpOrder> {
  if (!purchase.service) return BrpPurchaseService.addValuecardProductToOrder(orderId, purchase.valuecardProduct.id);
  const { service, timeslot, resource } = purchase;
  return BrpPurchaseService.addServiceProductToOrder(orderId, service.id, timeslot.duration.start, resource?.id);
}

const goodsOf = (purchase: Purchase): string =>
  purchase.service
    ? [purchase.service.id, purchase.timeslot.duration.start, purchase.resource?.id].join()
    : `${purchase.valuecardProduct.id}`;

export interface OrderEvents {
  /** There is a new order, of which no part has been paid. */
  onOpen: () => void;
  onPaid: () => void;
}

/**
 * The order that holds what a checkout sells, for as long as the screen is open. What is known of it stands in the
 * store. After a payment page only the booking system knows whether it has been paid: nothing can be pressed until it
 * has said so.
 */
export function useOrder(purchase: Purchase, { onOpen, onPaid }: OrderEvents) {
  const dispatch = useAppDispatch();
  const { key: page } = useRoute();
  const close = useCloseRoute();
  const held = useRef<number>(undefined);
  const hasLeft = useRef(false);
  const looking = useRef<Promise<boolean>>(undefined);
  const [order, setOrder] = useState<BrpOrder>();
  const [look, setLook] = useState<'busy' | 'answered' | 'failed'>('busy');
  const payment = useAppSelector((state) => findOrder(state, order?.id));
  /** An order is made only once the last payment is known to have ended. */
  const isAwaiting = useAppSelector(({ brp }) =>
    payment ? isAwaited(payment) : brp.orders.some((one) => one.state === 'doubted' && isAwaited(one)),
  );

  const { name } = productOf(purchase);
  const goods = goodsOf(purchase);
  const { id: service } = productOf(purchase);
  const time = purchase.service && { service, timeslot: purchase.timeslot, resource: purchase.resource };
  const tellChanged = () => showMessage(name, strings('booking.order_changed'));
  const find = (id: number | undefined) => dispatch((_dispatch, getState) => findOrder(getState(), id));

  async function open(): Promise<void> {
    const isReplaced = held.current !== undefined;
    if (!(await dispatch(endEarlierPayment()))) return setLook('failed');
    if (hasLeft.current) return;
    try {
      const kept = await dispatch(takeUpOrder(goods, page));
      const id = kept ?? (await BrpPurchaseService.createOrder(purchase.businessUnit)).id;
      if (!kept) dispatch(BRP_ORDER_MADE({ order: id, page, name, goods, time, state: 'new', left: 0 }));
      if (hasLeft.current) return void dispatch(giveUpOrder(id));
      held.current = id;
      onOpen();
      // What was paid meanwhile may be gone from the service. The page only has to lead on.
      if (find(id)?.state === 'paid') return setOrder({ id });
      setOrder(await (kept ? BrpPurchaseService.refreshOrder(id) : addProduct(id, purchase)));
      if (isReplaced) tellChanged();
    } catch (failure) {
      if (hasLeft.current) return;
      const isTaken = purchase.service && refusalOf(failure);
      showMessage(strings('failed'), strings(isTaken ? 'vdl.errors.5033' : 'connection_error'), () => close());
      readAgain('serviceProductSuggestions');
    }
  }

  async function lookNow(): Promise<boolean> {
    const known = find(held.current);
    if (known?.state === 'new' || known?.state === 'paid') return known.state === 'new';
    setLook('busy');
    const ending = known && (await dispatch(settleOrder(known.order)));
    if (find(held.current)) {
      setLook(ending ? 'answered' : 'failed');
      return ending === 'unpaid';
    }
    if (!hasLeft.current) await open();
    return false;
  }

  /**
   * Finds out what has become of the order, and makes another if it is gone. Resolves to whether the same one is still to
   * be paid.
   */
  const settle = (): Promise<boolean> => {
    // One at a time, or there would be two orders.
    looking.current ??= lookNow().finally(() => (looking.current = undefined));
    return looking.current;
  };

  /** Asks for the price. Null means that there is nothing to go on with: another order has taken the place of this one. */
  async function refresh(id: number): Promise<BrpOrder | null | undefined> {
    const latest = await BrpPurchaseService.refreshOrder(id)
      .catch(nullIfGone)
      .catch(() => undefined);
    if (latest) setOrder(latest);
    if (latest !== null) return latest;
    if (!(await dispatch(settleOrder(id)))) return undefined;
    // It may have been found again.
    return (await settle()) ? undefined : null;
  }

  const start = useEffectEvent(() => void settle());
  const end = useEffectEvent(() => held.current !== undefined && void dispatch(giveUpOrder(held.current)));
  useEffect(() => {
    hasLeft.current = false;
    start();
    return () => {
      hasLeft.current = true;
      end();
    };
  }, []);
  // Without an order, a message has said so, and closes the page.
  useReturn(() => (order || look === 'failed') && settle());

  const isPaid = payment?.state === 'paid' && !payment.told;
  const leadOn = useEffectEvent(onPaid);
  useEffect(() => {
    if (isPaid) leadOn();
  }, [isPaid]);

  const isReady = payment?.state === 'new' || payment?.state === 'unpaid';
  const isConfirming = look === 'busy' && isAwaiting;
  return {
    order,
    show: setOrder,
    refresh,
    state: look === 'failed' ? 'unknown' : isReady ? 'ready' : isConfirming ? 'confirming' : 'checking',
    settle,

    /** Begins anew, with nothing set aside. */
    async restart(id: number) {
      await dispatch(giveUpOrder(id));
      const kept = find(id);
      if (kept?.state === 'paid') return;
      if (kept) return mayBePaid(kept) ? showMessage(name, strings('shop.payment_unchecked')) : showFailure();
      held.current = undefined;
      await settle();
    },

    /** Hands over the address of the page that takes the payment, if the member still `agrees` to the latest price. */
    async pay(
      method: number,
      phone: string,
      agrees: (latest: BrpOrder) => boolean,
      openPage: (paymentUrl: string, order: number) => unknown,
    ) {
      // An earlier payment may have come through since.
      if (!order || !(await settle())) return;
      const { id } = order;
      const known = find(id);
      const wasUsed = !!known && mayBePaid(known);
      if (dispatch(mayPayTwice(goods))) {
        const wants = await wantsToPayAgain(name);
        // It may have come through while the member thought about it.
        if (!wants || !(await settle())) return;
      }
      const latest = await refresh(id);
      if (latest === null || hasLeft.current) return;
      if (!latest) return showFailure();
      if (!agrees(latest)) return tellChanged();
      const heldCards = serverCache.getQueryData<CustomerValuecard[]>(['valuecards']);
      // A new one says nothing of a service.
      const cards = purchase.service ? undefined : heldCards?.map((card) => card.id);
      const left = latest.leftToPay?.amount ?? 0;
      // It stays so until the page has been left, and its end is known.
      const uses = { wasUsed, isUsed: false };
      dispatch(BRP_ORDER_CHANGED({ order: id, state: 'doubted', mayComeLate: false, left, cards, ...uses }));
      const address = await BrpPurchaseService.getPurchaseLinkForOrder(id, method, phone).catch(() => undefined);
      // A look that has begun meanwhile would go on behind the payment page, and call unpaid what is being paid there.
      const isUnpaid = await looking.current;
      // Whoever has left meanwhile has given up the order.
      if (hasLeft.current || isUnpaid === false) return;
      if (address) {
        // Swish asks the member at once, perhaps on another phone.
        if (phone) dispatch(BRP_ORDER_CHANGED({ order: id, isUsed: true }));
        return openPage(address, id);
      }
      showFailure();
      await settle();
    },
  } as const;
}
