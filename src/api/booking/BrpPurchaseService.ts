import { getUserLanguage } from '@/config/locale';
import { isRecord } from '@/lib/records';
import { path } from '../encoding';
import { ResponseError } from '../ResponseError';
import { readShape, type Shape } from '../shape';
import { BrpRestClient } from './BrpRestClient';
import { brpCustomer } from './brpCustomer';
import { type BrpOrder, type CardReservation, orderShape, reservationShape } from './purchaseRecords';

/** Where every payment ends. The app stops the page there, so nothing has to answer. */
export const PAYMENT_RESULT_URL = 'http://pelno.example/paymentresult';

const SWEDEN = 46;

/** The booking system's code for a refusal, empty if it gave none. Nothing when the request failed in another way. */
export function refusalOf(failure: unknown): string | undefined {
  const reply: unknown = failure instanceof ResponseError ? failure.serverError : undefined;
  if (!isRecord(reply) || Object.keys(reply).length === 0) return undefined;
  return typeof reply.errorCode === 'string' ? reply.errorCode : '';
}

async function read<Result>(reply: Promise<unknown>, shape: Shape): Promise<Result> {
  const result = readShape(await reply, shape);
  if (result === undefined) throw new Error('The reply cannot be read');
  return result as Result;
}

const order = (reply: Promise<unknown>) => read<BrpOrder>(reply, orderShape as Shape);
const { request } = BrpRestClient;

/** Orders and what belongs to them. The service works out every price. */
export const BrpPurchaseService = {
  createOrder: async (businessUnit: number) =>
    order(request('POST', path`orders`, { body: { businessUnit, customer: await brpCustomer() } })),

  refreshOrder: (id: number) => order(request('GET', path`orders/${id}`)),

  deleteOrder: (id: number) => request('DELETE', path`orders/${id}`),

  addServiceProductToOrder: (id: number, serviceProduct: number, start: string, resource?: number) =>
    order(request('POST', path`orders/${id}/items/services`, { body: { serviceProduct, start, resource } })),

  addValuecardProductToOrder: (id: number, valueCardProduct: number) =>
    order(request('POST', path`orders/${id}/items/valuecards`, { body: { valueCardProduct } })),

  addValueCardToOrder: (id: number, valueCardNumber: string) =>
    read<CardReservation>(
      request('POST', path`orders/${id}/valuecardreservations`, { body: { valueCardNumber } }),
      reservationShape as Shape,
    ),

  removeValueCardFromOrder: (id: number, reservation: number) =>
    request('DELETE', path`orders/${id}/valuecardreservations/${reservation}`),

  addCouponToOrder: (id: number, couponName: string) =>
    order(request('POST', path`orders/${id}/coupons`, { body: { couponName } })),

  removeCouponFromOrder: (id: number, couponName: string) =>
    request('DELETE', path`orders/${id}/coupons/${couponName}`),

  /** The address of the page that takes the payment. Without a method, that page asks for one. */
  async getPurchaseLinkForOrder(id: number, paymentMethod: number, phone: string): Promise<string> {
    const payer = { paymentMethod, payerAlias: { number: phone, countryCode: SWEDEN } };
    const { url } = await read<{ url: string }>(
      request('POST', path`services/generatelink/payment`, {
        headers: { 'Accept-Language': getUserLanguage() },
        body: { order: id, returnUrl: PAYMENT_RESULT_URL, ...(paymentMethod !== 0 && payer) },
      }),
      { url: 'text' },
    );
    return url;
  },

  /** Gives back what it can of the price. It has worked as well when the booking is gone. */
  cancelServiceBooking: async (booking: number) =>
    request('DELETE', path`customers/${await brpCustomer()}/bookings/services/${booking}?tryToRefund=true`).catch(
      (failure: unknown) => {
        if (!(failure instanceof ResponseError && failure.status === 404)) throw failure;
      },
    ),
};
