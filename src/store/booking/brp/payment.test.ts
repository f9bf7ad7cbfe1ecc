import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { signedInStore, startStore } from '@test/store';
import { BrpPurchaseService } from '@/api/booking/BrpPurchaseService';
import { BrpShopService } from '@/api/booking/BrpShopService';
import { units } from '../../../../sandbox/booking/classIds';
import { getBrpCredentials } from './credentials';
import { endEarlierPayment } from './payment';
import { BRP_PAYMENT_OPENED } from './reducer';

test.each([
  { paid: true, left: 299500 },
  // Then only the new card tells.
  { paid: true, left: 0 },
  { paid: false, left: 299500 },
  { paid: false, left: 299500, cannotDelete: true },
])('after the app was closed on a payment page, its order is asked for before it is deleted: %j', async (one) => {
  const { dispatch } = await signedInStore();
  await dispatch(getBrpCredentials('brekkoid'));
  const { id: order } = await BrpPurchaseService.createOrder(units.granholm);
  await BrpPurchaseService.addValuecardProductToOrder(order, 701);
  const cards = (await BrpShopService.valuecards()).map(({ id }) => id);
  dispatch(BRP_PAYMENT_OPENED({ order, name: 'Five trainings', left: one.left, cards }));
  const url = await BrpPurchaseService.getPurchaseLinkForOrder(order, 0, '');
  if (one.paid) await fetch(url, { method: 'POST' });

  const next = await startStore();
  await sandbox.rule({ path: 'brp/orders', drop: true });
  expect(await next.dispatch(endEarlierPayment())).toBe(false);
  if (one.cannotDelete) await sandbox.rule({ method: 'DELETE', path: 'brp/orders', status: 409 });
  expect(await next.dispatch(endEarlierPayment())).toBe(true);
  expect(phone.alerts.map(({ title }) => title)).toEqual(one.paid ? ['Five trainings'] : []);
  expect(await sandbox.requests('DELETE .*orders')).toHaveLength(one.paid ? 0 : 1);
});
