/*
 * Reads what the member has signed up for and what the studio offers, changes the home gym, and
 * lists or sends receipts. Reads go through `request` with a shape for the reply, while the two
 * writes go through `command` with a form and no shape.
 */
import type { Day } from '@/lib/days';
import { type Named, namedShape } from '../booking/records';
import { path } from '../encoding';
import { command, request } from '../request';
import { listOf } from '../shape';
import { type Membership, membershipShape, type Offer, offersShape, receiptShape, type StudioReceipt } from './records';

/** The studio's own record of its members. */
export const StudioMemberService = {
  member: () => request<Membership>('GET_VDL_MEMBER', 'get', path`v3/zdm/member`, { shape: membershipShape }),

  agreementTypes: () =>
    request<Offer[]>('GET_VDL_AGREEMENT_TYPES', 'get', path`v3/zdm/agreementtypes`, { shape: offersShape }),

  agreementPeriods: () =>
    request<Offer[]>('GET_VDL_AGREEMENT_PERIODS', 'get', path`v3/zdm/agreementperiods`, { shape: offersShape }),

  paymentTypes: () =>
    request<Offer[]>('GET_VDL_PAYMENT_TYPES', 'get', path`v3/zdm/paymenttypes`, { shape: offersShape }),

  gyms: () => request<Named[]>('GET_VDL_GYMS', 'get', path`v3/zdm/gyms`, { shape: listOf(namedShape) }),

  // The form field takes the parameter's own name, so renaming `gym_id` changes what the service
  // receives.
  changeHomeGym: (gym_id: number) => command('SET_VDL_HOME_GYM', 'post', path`v3/zdm/homegym`, { form: { gym_id } }),

  receipts: (from_date: Day, to_date: Day) =>
    request<StudioReceipt[]>('GET_VDL_RECEIPTS', 'get', path`v3/zdm/receipts`, {
      params: { from_date, to_date },
      shape: listOf(receiptShape),
    }),

  // Posts to the path that `receipts` reads, with the same two dates in a form instead of in the
  // query.
  sendReceipts: (from_date: Day, to_date: Day, email: string) =>
    command('SEND_VDL_RECEIPTS', 'post', path`v3/zdm/receipts`, { form: { from_date, to_date, email } }),
};
