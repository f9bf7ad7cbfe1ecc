/*
 * Fetches the booking terms and records that the member accepts them, both through the REST
 * client.
 */
import { path } from '../encoding';
import { listOf, readShape } from '../shape';
import { BrpRestClient } from './BrpRestClient';
import { brpCustomer } from './brpCustomer';

export const BrpTermsService = {
  /** As HTML, and always in English. Nothing when the reply holds no message. */
  async load(): Promise<string | undefined> {
    const headers = { 'Accept-Language': 'en' };
    // `open` leaves out the bearer token, so the terms can be read without a customer, whereas
    // `accept` needs one.
    const reply = await BrpRestClient.request('GET', path`messages/bookingTerms`, { headers, open: true });
    const messages = readShape<{ body: string }[]>(reply, listOf({ body: 'text' }));
    return messages?.[0]?.body;
  },

  accept: async () => BrpRestClient.request('PUT', path`customers/${await brpCustomer()}?acceptedBookingTerms=true`),
};
