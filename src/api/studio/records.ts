import { type Named, namedShape } from '../booking/records';
import { listOf, maybe, number, type Shape } from '../shape';

/** The member system writes yes and no as "1" and "0". */
export type Flag = '0' | '1';

const flag = (value: unknown): Flag => (Number(value) === 1 ? '1' : '0');

/** What the member has signed up for. */
export interface Membership {
  name?: string;
  image?: string | null;
  memberNumber?: number | string;
  /** "no_access", "homegym" or "all". */
  cardAccess: string;
  homeGym?: Named;
  agreementType?: Named;
  /** An ongoing one has no end. */
  agreementPeriod?: { id: number; ongoing: Flag; months?: number };
  paymentType?: string;
}

export const membershipShape: Shape<Membership> = {
  name: maybe('text'),
  image: maybe('text'),
  memberNumber: 'id',
  cardAccess: maybe('text', ''),
  homeGym: maybe(namedShape),
  agreementType: maybe(namedShape),
  agreementPeriod: maybe({ id: 'id', ongoing: flag, months: maybe(number) }),
  paymentType: maybe('text'),
};

/** A membership, period or way to pay that the studio offers. */
export interface Offer {
  id: number | string;
  name: string;
  description?: string;
}

export const offersShape = listOf({ id: 'id', name: 'text', description: maybe('text') });

export interface StudioReceipt {
  id: number;
  amount: number | string;
  date: string;
  name: string;
  paid: Flag;
}

export const receiptShape: Shape<StudioReceipt> = {
  id: 'id',
  amount: 'id',
  date: maybe('text', ''),
  name: maybe('text', ''),
  paid: flag,
};
