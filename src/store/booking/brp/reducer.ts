import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BrpOrder } from '@/api/booking/purchaseRecords';
import type { Named } from '@/api/booking/records';
import type { BrpCredentials } from '@/api/me/importRecords';
import { ACCOUNT_DELETED, CLEAR_STATE, LOGOUT } from '../../resets';
import { UNFINISHED_RETURNED } from '../../unfinished/reducer';
import { type ClassFilter, noFilter } from '../classFilter';

/** Its gyms are the ids of business units. */
export type BrpFilter = ClassFilter<number>;

/** An order whose payment page was opened. How that ended, only the booking system knows. */
export interface BrpPayment {
  order: number;
  /** What is bought. */
  name: string;
  /** What was left to pay before, in hundredths. */
  left: number;
  /** The value cards that the member held before, if that is known. */
  cards?: readonly number[];
  /** The app was left or closed with that page open: what was paid in the bank's app may be known only after a while. */
  mayComeLate?: boolean;
}

interface BrpState {
  filter: BrpFilter;
  /** What the pickers offer: all that the class list last held. */
  workoutTypes: readonly string[];
  instructors: readonly Named[];
  userId: BrpCredentials['customer_id'] | null;
  token: string | null;
  tokenExpires: string | null;
  /** Until its end is known. It is saved, since the app may be closed on the payment page. */
  payment: BrpPayment | null;
  /** Those that their payment page has called paid, until the booking system says so too. */
  claimed: readonly BrpPayment[];
}

const initialState: BrpState = {
  filter: noFilter,
  workoutTypes: [],
  instructors: [],
  userId: null,
  token: null,
  tokenExpires: null,
  payment: null,
  claimed: [],
};

export const SET_INSTRUCTORS = createAction<Pick<BrpState, 'instructors'>>('SET_INSTRUCTORS');
export const SET_WORKOUT_TYPES = createAction<Pick<BrpState, 'workoutTypes'>>('SET_WORKOUT_TYPES');
export const BRP_UPDATE_FILTER = createAction<{
  filterType: keyof BrpFilter;
  array: BrpFilter[keyof BrpFilter];
}>('BRP_UPDATE_FILTER');
export const BRP_CLEAR_FILTER = createAction('BRP_CLEAR_FILTER');
export const BRP_UPDATE_USER = createAction<{ brpData: BrpCredentials }>('BRP_UPDATE_USER');
export const BRP_PAYMENT_OPENED = createAction<BrpPayment>('BRP_PAYMENT_OPENED');
export const BRP_PAYMENT_DOUBTED = createAction<Required<Pick<BrpPayment, 'mayComeLate'>>>('BRP_PAYMENT_DOUBTED');
export const BRP_PAYMENT_CLAIMED = createAction('BRP_PAYMENT_CLAIMED');
export const BRP_PAYMENT_ENDED = createAction<Pick<BrpPayment, 'order'>>('BRP_PAYMENT_ENDED');
export const BRP_ORDER_CHANGED = createAction<BrpOrder>('BRP_ORDER_CHANGED');

/** Of purchases that are never booked, nor ever refused. */
const MOST_CLAIMED = 10;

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
    .addCase(BRP_PAYMENT_OPENED, (state, { payload }) => ({ ...state, payment: payload }))
    .addCase(BRP_PAYMENT_DOUBTED, ({ payment }, { payload: { mayComeLate } }) => {
      if (payment) payment.mayComeLate = mayComeLate && payment.left > 0;
    })
    .addCase(BRP_PAYMENT_CLAIMED, ({ payment, ...state }) => ({
      ...state,
      payment: null,
      claimed: payment ? [payment, ...state.claimed].slice(0, MOST_CLAIMED) : state.claimed,
    }))
    .addCase(BRP_PAYMENT_ENDED, ({ payment, claimed, ...state }, { payload: { order } }) => ({
      ...state,
      payment: payment?.order === order ? null : payment,
      claimed: claimed.filter((one) => one.order !== order),
    }))
    .addCase(BRP_ORDER_CHANGED, ({ payment }, { payload: { id, leftToPay } }) => {
      // A card or a coupon has paid a part of it meanwhile.
      if (payment?.order === id) payment.left = leftToPay?.amount ?? 0;
    })
    .addCase(UNFINISHED_RETURNED, (state, { payload: { payment, claimed } }) => ({
      ...state,
      payment: state.payment ?? payment,
      claimed: [...state.claimed, ...claimed],
    }))
    .addCase(CLEAR_STATE, ({ payment, claimed, filter }) => ({ ...initialState, payment, claimed, filter }))
    .addMatcher(isAnyOf(LOGOUT, ACCOUNT_DELETED), (state) => ({
      ...state,
      userId: null,
      token: null,
      tokenExpires: null,
      payment: null,
      claimed: [],
    })),
);
