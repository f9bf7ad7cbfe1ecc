import { listOf, maybe, number, type Shape } from '../shape';
import { assetsShape, type Duration, durationShape, type Named, namedShape, type WithAssets } from './records';

export interface Money {
  /** In hundredths of the currency. */
  amount: number;
  currency: string;
}

const moneyShape: Shape<Money> = { amount: number, currency: 'text' };

export interface ServiceProduct extends Named {
  productLabels: readonly Named[];
  description: string;
  price: Money;
  vat: Money;
  /** The length of one booking in minutes. */
  time: number;
}

export const serviceProductShape: Shape<ServiceProduct> = {
  ...(namedShape as object),
  description: maybe('text', ''),
  price: moneyShape,
  time: maybe(number),
};

/** Someone or something that a service can be booked with. */
export interface ServiceResource extends Named, WithAssets {
  /** "STAFF" for a member of staff. */
  type: string;
}

/** A free time. */
export interface Timeslot {
  duration: Duration;
  availableSlots: number;
  availableCapacity: readonly { resourceId: number; availableCapacity: number }[];
  selectableResources?: readonly ServiceResource[];
  price: Money;
}

export const timeslotShape: Shape<Timeslot> = {
  duration: durationShape,
  selectableResources: maybe(listOf(namedShape)),
};

export interface ServiceResources {
  resourceRequirement: readonly { id: number; label: string; selectable: boolean; type: string }[];
  resources?: readonly ServiceResource[];
}

export const serviceResourcesShape: Shape<ServiceResources> = {
  resources: maybe(listOf({ ...(namedShape as object), assets: assetsShape })),
};

export interface ServiceBooking {
  /** None for one that has just been bought. */
  id: number | null;
  serviceProduct: Named;
  businessUnit?: Named;
  duration: Duration;
  order?: { id: number; number: string };
  isDebited?: boolean;
  price?: Money;
  selectedResource?: Pick<ServiceResource, 'id' | 'name'>;
  shouldAutoRefundOnCancel?: boolean;
}

export const serviceBookingShape: Shape<ServiceBooking> = {
  id: 'id',
  serviceProduct: namedShape,
  businessUnit: maybe(namedShape),
  duration: durationShape,
  // The front sends as a text what the orders themselves have as a number.
  order: maybe({ id: number }),
  selectedResource: maybe(namedShape),
};

export interface ValuecardProduct extends Named {
  productLabels: readonly Named[];
  description: string;
  price: Money;
  vat: Money;
  allowOptionalAmount: boolean;
  requiresMembership: boolean;
  validForProducts: readonly Named[];
}

export const valuecardProductShape: Shape<ValuecardProduct> = {
  ...(namedShape as object),
  description: maybe('text', ''),
  price: moneyShape,
};

/** A value card that the member holds. */
export interface CustomerValuecard {
  id: number;
  number: string;
  validForProducts: readonly Named[];
  valueCardProduct: Named;
  type: 'UNIT' | 'AMOUNT';
  allowNegativeUnits: boolean;
  unitsLeft: number;
  amountLeft: number;
  validUntil: string;
  isValid: boolean;
}

export const customerValuecardShape: Shape<CustomerValuecard> = {
  id: 'id',
  number: 'id',
  validForProducts: maybe(listOf(namedShape), []),
  valueCardProduct: namedShape,
  unitsLeft: maybe(number, 0),
  amountLeft: maybe(number, 0),
};

export interface PaymentMethod {
  id: number;
  type: string;
}

export interface BrpOrder {
  id: number;
  price?: Money;
  leftToPay?: Money;
  couponDiscount?: Money;
}

export const orderShape: Shape<BrpOrder> = {
  id: number,
  price: maybe(moneyShape),
  leftToPay: maybe(moneyShape),
  couponDiscount: maybe(moneyShape),
};

/** A value card that is set aside for an order. */
export interface CardReservation {
  id: number;
  valueCard: { id: number };
}

export const reservationShape: Shape<CardReservation> = { id: 'id', valueCard: { id: 'id' } };

/** What the checkout sells: a value card, or a service at a free time. */
export type Purchase = { businessUnit: number } & (
  | { valuecardProduct: ValuecardProduct; service?: undefined }
  | { service: ServiceProduct; timeslot: Timeslot; resource?: ServiceResource }
);
