/*
 * Answers for a member's studio membership, receipts and the choices on offer. Only a chosen home
 * gym is stored: the rest comes from fixed lists or is derived from the account, with an agreement
 * of its own for the demo member. The home gym route writes what homeGymOf reads when the
 * membership is next asked for.
 */
import type { Named } from '@/api/booking/records';
import type { Membership, Offer, StudioReceipt } from '@/api/studio/records';
import type { Api } from '../core/area';
import { type Db, day } from '../core/db';
import { found, refuse } from '../core/refusal';
import { DEMO_ID, type Member } from '../user/members';
import { DEMO_GYM } from './classIds';
import { studioGyms } from './gyms';

/**
 * membershipOf repeats the ids and names of 2 and 4, so a change here has to be made there too.
 */
const agreementTypes: Offer[] = [
  { id: 1, name: 'Daytime', description: 'Weekdays until 15:00, at your home gym' },
  { id: 2, name: 'One gym', description: 'All opening hours, at your home gym' },
  { id: 3, name: 'All gyms', description: 'All opening hours, at all our gyms' },
  { id: 4, name: 'All gyms and classes', description: 'All opening hours and group classes, at all our gyms' },
];

/**
 * For the fixed terms the id equals the number of months; 1 stands for the ongoing agreement,
 * which has none.
 */
const agreementPeriods: Offer[] = [
  { id: 1, name: 'Ongoing', description: 'Ends three months after you cancel' },
  { id: 12, name: '12 months', description: 'A lower price, with a year at a time' },
  { id: 24, name: '24 months', description: 'Our lowest price' },
];

const paymentTypes: Offer[] = [
  { id: 'autogiro', name: 'Autogiro', description: 'Drawn from your account on the 28th of each month' },
  { id: 'invoice', name: 'Invoice', description: 'Sent by email, with 30 days to pay' },
];

/** What the demo member has paid, by the days since. */
const payments: [daysAgo: number, receipt: Omit<StudioReceipt, 'id' | 'date'>][] = [
  [2, { amount: 449, name: 'All gyms and classes', paid: '0' }],
  [9, { amount: 95, name: 'Towels for a month', paid: '1' }],
  [29, { amount: 449, name: 'All gyms and classes', paid: '1' }],
  [60, { amount: 449, name: 'All gyms and classes', paid: '1' }],
  [91, { amount: 449, name: 'All gyms and classes', paid: '1' }],
];

/**
 * Seeding the studio area creates the record, and homeGymOf and the home gym route need it to
 * exist.
 */
declare module '../core/db' {
  interface Db {
    /** The home gym of each member who has chosen another than their first. */
    studioHomes: Record<number, number>;
  }
}

/**
 * Whoever has not chosen gets DEMO_GYM, also when they are not the demo member.
 */
const homeGymOf = (db: Db, { user }: Member): Named | undefined =>
  studioGyms.find(({ id }) => id === (db.studioHomes[user.id ?? 0] ?? DEMO_GYM));

const membershipOf = (db: Db, me: Member): Membership => {
  const { id = 0, firstname, lastname, image } = me.user;
  // Decides between two fixed agreements. The demo member has all gyms and classes for 12 months,
  // paid by autogiro; everyone else has one gym, ongoing, paid by invoice.
  const isDemo = id === DEMO_ID;
  return {
    name: `${firstname} ${lastname}`.trim(),
    image,
    memberNumber: 204_000 + id,
    cardAccess: isDemo ? 'all' : 'homegym',
    homeGym: homeGymOf(db, me),
    agreementType: isDemo ? { id: 4, name: 'All gyms and classes' } : { id: 2, name: 'One gym' },
    agreementPeriod: isDemo ? { id: 12, ongoing: '0', months: 12 } : { id: 1, ongoing: '1' },
    paymentType: isDemo ? 'autogiro' : 'invoice',
  };
};

export function memberRoutes(api: Api): void {
  api.get('v3/zdm/member', ({ db, me }) => membershipOf(db, me));
  api.get('v3/zdm/agreementtypes', () => agreementTypes);
  api.get('v3/zdm/agreementperiods', () => agreementPeriods);
  api.get('v3/zdm/paymenttypes', () => paymentTypes);
  api.get('v3/zdm/gyms', () => studioGyms);

  api.post('v3/zdm/homegym', ({ db, me, form }) => {
    const id = form.number('gym_id');
    // Called only for its check: it has to come before the write, so that studioHomes never gets
    // an id that homeGymOf can't find.
    found(
      studioGyms.find((gym) => gym.id === id),
      'gym',
    );
    db.studioHomes[me.user.id ?? 0] = id;
  });

  api.get('v3/zdm/receipts', ({ db, me, query }) => {
    const [from, to] = [query.day('from_date'), query.day('to_date')];
    const own = me.user.id === DEMO_ID ? payments : [];
    // Ids are given before the filter, so a receipt keeps its id whatever range is asked for: the
    // one from 29 days ago is always 7098. Its date, however, moves along with today.
    return own
      .map(([daysAgo, receipt], index) => ({ ...receipt, id: 7100 - index, date: day(db, -daysAgo) }))
      .filter(({ date }) => date >= from && date <= to);
  });

  api.post('v3/zdm/receipts', ({ form }) => {
    form.day('from_date');
    form.day('to_date');
    // Asks only for text without spaces on both sides of an @, so "a@b" passes.
    if (!/^\S+@\S+$/.test(form.text('email'))) refuse(400, 1, '"email" is no address');
  });
}
