import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { ServiceResource, Timeslot } from '@/api/booking/purchaseRecords';
import type { Named } from '@/api/booking/records';
import type { BrpCredentials } from '@/api/me/importRecords';
import { isRecord } from '@/lib/records';
import { ACCOUNT_DELETED, CLEAR_STATE, LOGOUT } from '../../resets';
import { UNFINISHED_RETURNED } from '../../unfinished/reducer';
import { type ClassFilter, noFilter } from '../classFilter';

/** Its gyms are the ids of business units. */
export type BrpFilter = ClassFilter<number>;

/** An order of the gym's checkout. How a payment page has ended, only the booking system knows. */
export interface BrpPayment {
  order: number;
  /** The opened checkout that it belongs to. */
  page?: string;
  /** What is bought. */
  name: string;
  /** The same in full: its ids, and the time. */
  goods?: string;
  /** The time that it holds, of a service and perhaps with one member of staff. */
  time?: { service: number; timeslot: Timeslot; resource?: ServiceResource };
  /**
   * - `new`: no payment page was opened for it.
   * - `doubted`: one was, and its end isn't known.
   * - `claimed`: the page has called it paid, and the booking system not yet.
   */
  state: 'new' | 'doubted' | 'unpaid' | 'claimed' | 'paid';
  /** What was left to pay when the page was opened, in hundredths. 0 once a card or a coupon may have paid a part. */
  left: number;
  /** The value cards that the member held before, if that is known. */
  cards?: readonly number[];
  /** The app was left or closed with that page open: what was paid in the bank's app may be known only after a while. */
  mayComeLate?: boolean;
  /** The member has used the last payment page, and it hasn't said that it failed. */
  isUsed?: boolean;
  /** The same of an earlier one. */
  wasUsed?: boolean;
  /** An alert has said that it is paid, or that this isn't known after a while. */
  told?: boolean;
}

/** What was paid may be booked at any time, however late. So such an order is never deleted, but left to run out. */
export const mayBePaid = ({ state, isUsed, wasUsed }: BrpPayment): boolean =>
  state === 'claimed' || state === 'paid' || !!isUsed || !!wasUsed;

/** Nobody waits for it any more, but it is asked about now and then. */
export const isLate = (payment: BrpPayment): boolean =>
  payment.state === 'claimed' || (payment.state === 'unpaid' && mayBePaid(payment));

interface BrpState {
  filter: BrpFilter;
  /** What the pickers offer: all that the class list last held. */
  workoutTypes: readonly string[];
  instructors: readonly Named[];
  userId: BrpCredentials['customer_id'] | null;
  token: string | null;
  tokenExpires: string | null;
  /** The newest first. They are saved, since the app may be closed on the payment page. */
  orders: readonly BrpPayment[];
}

const initialState: BrpState = {
  filter: noFilter,
  workoutTypes: [],
  instructors: [],
  userId: null,
  token: null,
  tokenExpires: null,
  orders: [],
};

export const SET_INSTRUCTORS = createAction<Pick<BrpState, 'instructors'>>('SET_INSTRUCTORS');
export const SET_WORKOUT_TYPES = createAction<Pick<BrpState, 'workoutTypes'>>('SET_WORKOUT_TYPES');
export const BRP_UPDATE_FILTER = createAction<{
  filterType: keyof BrpFilter;
  array: BrpFilter[keyof BrpFilter];
}>('BRP_UPDATE_FILTER');
export const BRP_CLEAR_FILTER = createAction('BRP_CLEAR_FILTER');
export const BRP_UPDATE_USER = createAction<{ brpData: BrpCredentials }>('BRP_UPDATE_USER');
export const BRP_ORDER_MADE = createAction<BrpPayment>('BRP_ORDER_MADE');
export const BRP_ORDER_CHANGED = createAction<Pick<BrpPayment, 'order'> & Partial<BrpPayment>>('BRP_ORDER_CHANGED');
export const BRP_ORDER_DROPPED = createAction<Pick<BrpPayment, 'order'>>('BRP_ORDER_DROPPED');

const MOST_ORDERS = 10;

/** An earlier version kept the one that was being paid apart from those that their payment page had called paid. */
export const savedOrders = ({ orders, payment, claimed }: Readonly<Record<string, unknown>>): unknown =>
  orders ??
  [payment]
    .concat(claimed)
    .filter(isRecord)
    .map((one) => ({ ...one, state: one === payment ? 'doubted' : 'claimed' }));

/** The member's place at the gym's booking system, and their filter of its classes, which outlives a sign-out. */
export const brpReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(SET_INSTRUCTORS, (state, { payload }) => ({ ...state, instructors: payload.instructors }))
    .addCase(SET_WORKOUT_TYPES, (state, { payload }) => ({ ...state, workoutTypes: payload.workoutTypes }))
    .addCase(BRP_UPDATE_FILTER, (state, { payload: { filterType, array } }) => ({
      ...state,
      filter: { ...state.filter, [filterType]: array },
    }))
    .addCase(BRP_CLEAR_FILTER, (state) => ({ ...state, filter: noFilter }))
    .addCase(BRP_UPDATE_USER, (state, { payload: { brpData } }) => ({
      ...state,
      userId: brpData.customer_id,
      token: brpData.access_token,
      tokenExpires: brpData.expire_date,
    }))
    .addCase(BRP_ORDER_MADE, (state, { payload }) => ({
      ...state,
      orders: [payload, ...state.orders].slice(0, MOST_ORDERS),
    }))
    .addCase(BRP_ORDER_CHANGED, ({ orders }, { payload }) => {
      const one = orders.find(({ order }) => order === payload.order);
      // What is paid stays so, whatever a page says later.
      if (one && one.state !== 'paid') Object.assign(one, payload);
    })
    .addCase(BRP_ORDER_DROPPED, (state, { payload }) => ({
      ...state,
      orders: state.orders.filter(({ order }) => order !== payload.order),
    }))
    .addCase(UNFINISHED_RETURNED, (state, { payload }) => ({
      ...state,
      orders: [...state.orders, ...payload.orders].slice(0, MOST_ORDERS),
    }))
    .addCase(CLEAR_STATE, ({ orders, filter }) => ({ ...initialState, orders, filter }))
    .addMatcher(isAnyOf(LOGOUT, ACCOUNT_DELETED), (state) => ({
      ...state,
      userId: null,
      token: null,
      tokenExpires: null,
      orders: [],
    })),
);
