import { refuse } from '../core/refusal';
import type { Member } from '../user/members';
import { customerIdOf } from './customers';

/** "Mon Dec 21 2026 00:00:00 GMT+0100", and no other form. */
export function moment(text: string | undefined): Date {
  const isSound = /^[A-Z][a-z]{2} [A-Z][a-z]{2} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/.test(text ?? '');
  return isSound ? new Date(text ?? '') : refuse(400, 1, `"${text}" is not the text form of a time`);
}

/** A token opens only its own customer's records. */
export function checkCustomer(me: Member, customerId: number): void {
  if (customerId !== customerIdOf(me)) refuse(403, 403, 'The token belongs to another customer');
}
