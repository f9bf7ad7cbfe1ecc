import { apiHost } from '../apiHost';

/** The member's customer id, which is waited for. Without one, whatever names the customer has failed. */
export async function brpCustomer(): Promise<number> {
  const { customerId } = await apiHost().getBrpAccess();
  if (customerId === undefined) throw new Error('The member is no customer of the booking system');
  return customerId;
}
