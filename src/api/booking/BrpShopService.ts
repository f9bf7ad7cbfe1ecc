/*
 * Reads what a gym sells, what the member holds of it, and how it can be paid for. Every method
 * hands `ask` or `askList` a root field, a GraphQL document, its variables and a shape, and gets
 * that one field's value back. The field name given first must therefore equal the root field in
 * the document. Methods that send a customer id wait for `brpCustomer` while building the
 * variables, so without a customer they reject before the query goes out. The object itself keeps
 * no state between calls.
 */
import { maybe } from '../shape';
import { ASSETS, ask, askList } from './ask';
import { brpCustomer } from './brpCustomer';
import {
  type CustomerValuecard,
  customerValuecardShape,
  type PaymentMethod,
  type ServiceBooking,
  type ServiceProduct,
  type ServiceResources,
  serviceBookingShape,
  serviceProductShape,
  serviceResourcesShape,
  type Timeslot,
  timeslotShape,
  type ValuecardProduct,
  valuecardProductShape,
} from './purchaseRecords';

/**
 * A bare list of fields, to be set inside a selection that has braces of its own. `SERVICE` brings
 * its braces along and so follows a root field directly.
 */
const PRICES = 'price { amount currency } vat { amount currency }';
/**
 * `services` and `service` share this, so a field added here is asked for in both, while each has
 * its own shape to read it with.
 */
const SERVICE = `{ id name description time productLabels { id name } ${PRICES} }`;

/** What a gym sells besides classes, and what the member has of it. */
export const BrpShopService = {
  // `$customer` may be null in the document, yet a missing customer id does not give a general
  // list: `brpCustomer` rejects first.
  services: async (webCategory: number, businessUnit: number) =>
    askList<ServiceProduct>(
      'serviceProducts',
      `query ServicesQuery($webCategory: Int, $customer: Int, $businessUnit: Int) {
        serviceProducts(webCategory: $webCategory, customer: $customer, businessUnit: $businessUnit) ${SERVICE}
      }`,
      { webCategory, customer: await brpCustomer(), businessUnit },
      serviceProductShape,
    ),

  // Only `description` is named in the shape, with '' to fall back on. The other fields have their
  // types from the cast in `ask`, not from a check named here.
  service: (serviceId: number) =>
    ask<ServiceProduct>(
      'serviceProduct',
      `query ServiceQuery($serviceId: Int!) { serviceProduct(serviceId: $serviceId) ${SERVICE} }`,
      { serviceId },
      { description: maybe('text', '') },
    ),

  /** The free times between two moments; the second may be a day. */
  freeTimes: (serviceId: number, businessUnit: number, start: string, end: string) =>
    askList<Timeslot>(
      'serviceProductSuggestions',
      `query ServiceProductSuggestionsQuery($serviceId: Int!, $businessUnit: Int!, $start: String, $end: String) {
        serviceProductSuggestions(serviceId: $serviceId, businessUnit: $businessUnit, start: $start, end: $end) {
          duration { start end }
          availableSlots
          availableCapacity { resourceId availableCapacity }
          selectableResources { id name type }
          price { amount currency }
        }
      }`,
      { serviceId, businessUnit, start, end },
      timeslotShape,
    ),

  // Each entry sets one requirement beside its own list of resources, so a choice is read per
  // requirement and not from one flat list.
  resources: (serviceProductId: number, businessUnitId: number) =>
    askList<ServiceResources>(
      'serviceResources',
      `query ServiceProductResourcesQuery($serviceProductId: Int!, $businessUnitId: Int!) {
        serviceResources(serviceProductId: $serviceProductId, businessUnitId: $businessUnitId) {
          resourceRequirement { id label selectable type }
          resources { id name type externalDescription ${ASSETS} }
        }
      }`,
      { serviceProductId, businessUnitId },
      serviceResourcesShape,
    ),

  // The customer id is the only variable. No gym or period is sent, so the service decides which
  // bookings come back.
  bookings: async () =>
    askList<ServiceBooking>(
      'serviceBookings',
      `query ServiceBookingsQuery($customerId: Int!) {
        serviceBookings(customerId: $customerId) {
          id
          isDebited
          shouldAutoRefundOnCancel
          serviceProduct { id name }
          businessUnit { id name }
          duration { start end }
          order { id number }
          price { amount currency }
          selectedResource { id name type }
        }
      }`,
      { customerId: await brpCustomer() },
      serviceBookingShape,
    ),

  // This operation has the same name as the one in `valuecards`. The root field tells them apart,
  // so whatever goes by operation name alone meets both.
  valuecardProducts: (webCategory: number, businessUnit: number) =>
    askList<ValuecardProduct>(
      'valuecardProducts',
      `query ValuecardsQuery($webCategory: Int, $businessUnit: Int) {
        valuecardProducts(webCategory: $webCategory, businessUnit: $businessUnit) {
          id name description allowOptionalAmount requiresMembership
          productLabels { id name }
          ${PRICES}
          validForProducts { id name }
        }
      }`,
      { webCategory, businessUnit },
      valuecardProductShape,
    ),

  // The root field is all in lower case, unlike this method. `ask` looks the reply up under
  // exactly that key, so the spelling must stay.
  paymentMethods: (businessUnitId: number) =>
    askList<PaymentMethod>(
      'paymentmethods',
      `query PaymentMethodsQuery($businessUnitId: Int!) {
        paymentmethods(businessUnitId: $businessUnitId) { id type }
      }`,
      { businessUnitId },
      { id: 'id', type: 'text' },
    ),

  /** The value cards that the member holds. */
  valuecards: async () =>
    askList<CustomerValuecard>(
      'valuecards',
      `query ValuecardsQuery($customerId: Int!) {
        valuecards(customerId: $customerId) {
          id
          number
          validForProducts { id name }
          valueCardProduct { id name }
          type
          allowNegativeUnits
          unitsLeft
          amountLeft
          validUntil
          isValid
        }
      }`,
      { customerId: await brpCustomer() },
      customerValuecardShape,
    ),
};
