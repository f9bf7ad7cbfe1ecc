/*
 * Checks how `endEarlierPayment` settles an order left open when the app was closed: a paid one is
 * announced to the member, an unpaid one is deleted. Each case makes an order, stores it as
 * doubted, pays it or not, and starts a second store that has to settle it.
 */
import { onTestEnd } from '@test/cleanup';
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { signedInStore, startStore } from '@test/store';
import { BrpPurchaseService } from '@/api/booking/BrpPurchaseService';
import { BrpShopService } from '@/api/booking/BrpShopService';
import { units } from '../../../../sandbox/booking/classIds';
import { getBrpCredentials } from './credentials';
import { endEarlierPayment } from './payment';
import { BRP_ORDER_MADE } from './reducer';

/** The clock, and the waits between two looks, go ten times as fast. */
function hurry(): void {
  // Held before the spies take their place, since the mocks would otherwise call themselves.
  const { now } = Date;
  const { setTimeout } = globalThis;
  const begun = now();
  // One real second counts as ten. Only waits of exactly 2000 ms are cut, to 200, and other timers
  // keep their length.
  const spies = [
    jest.spyOn(Date, 'now').mockImplementation(() => begun + (now() - begun) * 10),
    jest
      .spyOn(globalThis, 'setTimeout')
      .mockImplementation(((work: () => void, ms: number) =>
        setTimeout(work, ms === 2000 ? 200 : ms)) as typeof setTimeout),
  ];
  onTestEnd(() => spies.map((spy) => spy.mockRestore()));
}

// A case without `paid` pays nothing, so it must end without an alert and with a request to
// delete.
test.each([
  { paid: 'at once', left: 299500 },
  // Then only the new card tells.
  { paid: 'at once', left: 0 },
  { paid: 'late', left: 299500 },
  { left: 299500 },
  { left: 299500, cannotDelete: true },
  // Then nothing can have been paid in the bank's app.
  { left: 0, isKnown: true },
  { left: 299500, isKnown: true },
])(
  'an order whose payment page was open when the app was closed is asked for before it is deleted: %j',
  async (one) => {
    const { dispatch } = await signedInStore();
    await dispatch(getBrpCredentials('brekkoid'));
    const { id: order } = await BrpPurchaseService.createOrder(units.granholm);
    await BrpPurchaseService.addValuecardProductToOrder(order, 701);
    // The cards held before the payment, against which a new one can be told.
    const cards = (await BrpShopService.valuecards()).map(({ id }) => id);
    const { left, isKnown } = one;
    dispatch(BRP_ORDER_MADE({ order, name: 'Five trainings', state: 'doubted', mayComeLate: !isKnown, left, cards }));
    const url = await BrpPurchaseService.getPurchaseLinkForOrder(order, 0, '');
    if (one.paid) await fetch(url, { method: 'POST', body: one.paid });

    const next = await startStore();
    hurry();
    // The booking's screen and a new checkout may ask together.
    const endTwice = () => Promise.all([next.dispatch(endEarlierPayment()), next.dispatch(endEarlierPayment())]);
    // The first look gets no answer. With `left` at 0 or `isKnown` set, that round ends in false
    // and the order is kept for the next one; in the other cases a single round gets past the lost
    // answer.
    await sandbox.rule({ method: 'GET', path: 'brp/orders', drop: true });
    if (one.left === 0 || one.isKnown) expect(await endTwice()).toEqual([false, false]);
    // A refused deletion must not keep the order open: the result is true all the same.
    if (one.cannotDelete) await sandbox.rule({ method: 'DELETE', path: 'brp/orders', status: 409 });
    expect(await endTwice()).toEqual([true, true]);
    // Two calls run together, yet a paid order is announced once.
    expect(phone.alerts.map(({ title }) => title)).toEqual(one.paid ? ['Five trainings'] : []);
    expect((await sandbox.requests('DELETE .*orders')).length > 0).toBe(!one.paid);
    // An unpaid order is looked up more than four times only while a payment may still come late.
    if (!one.paid) expect((await sandbox.requests('GET .*orders')).length > 4).toBe(!one.isKnown);
  },
);
