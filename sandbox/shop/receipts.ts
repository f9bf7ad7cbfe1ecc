/*
 * Keeps the members' receipts and lists them for a period. The demo member starts with a few, and
 * the payment page adds more to the same db.receipts.
 */
import type { ReceiptRecord } from '@/api/shop/ReceiptsService';
import type { Api } from '../core/area';
import { type Db, day } from '../core/db';
import { refuse } from '../core/refusal';
import { DEMO_ID } from '../user/members';

/**
 * userId says whose receipt it is. It is needed for filtering and is left out of the response.
 */
declare module '../core/db' {
  interface Db {
    receipts: (ReceiptRecord & { userId: number })[];
  }
}

/** What the demo member has paid, by the days since. */
const payments: [daysAgo: number, receipt: Omit<ReceiptRecord, 'date'>][] = [
  [4, { amount: 249, name: 'Ten kilometres under the hour', method: 'card' }],
  [12, { amount: 79, name: 'Club night', method: 'ios' }],
  [19, { amount: '99.00', name: 'Twenty by twenty', method: 'android' }],
  [40, { amount: 349, name: 'Five by five', method: 'card' }],
  [75, { amount: 890, name: 'Coached around your calendar', method: 'card' }],
];

export function seedReceipts(db: Db): void {
  // daysAgo is negated to reach back in time: 4 gives the day four days before the sandbox's
  // today.
  db.receipts = payments.map(([daysAgo, receipt]) => ({ ...receipt, date: day(db, -daysAgo), userId: DEMO_ID }));
}

export function receiptRoutes(api: Api): void {
  api.get('v4/receipt', ({ db, me, query }) => {
    const [from, to] = [query.day('start_date'), query.day('end_date')];
    // Both ends of the period are included, so a receipt from the end date itself is listed.
    const own = db.receipts.filter(({ userId, date }) => userId === me.user.id && date >= from && date <= to);
    return { receipts: own.map(({ userId, ...receipt }) => receipt) };
  });

  api.post('v4/receipt/send', ({ query }) => {
    query.day('start_date');
    query.day('end_date');
    // The number may be left out, but if it is given it must be six digits, a hyphen and four
    // digits.
    if (query.has('ssn') && !/^\d{6}-\d{4}$/.test(query.text('ssn'))) refuse(400, 1, '"ssn" is no personal number');
  });
}
