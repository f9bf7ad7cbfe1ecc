/*
 * Answers the GraphQL queries about services, free times, value cards and ways to pay. It only
 * reads: buying goes through the HTTP routes for orders, and what they store turns up here in
 * serviceBookings and valuecards. Those two check the customer's number against the token before
 * they filter by member. The others give the same lists to everyone, and free times depend on what
 * has been booked or is held by an unpaid order.
 */
import type { GraphqlPart } from '../core/area';
import { checkCustomer, moment } from './checks';
import { freeTimes, services, staffOf, valuecardProducts } from './shop';

/**
 * Named, Duration and Resource are defined with the class queries, so these definitions work only
 * in a schema that holds both.
 */
const typeDefs = `
  type Money { amount: Int! currency: String! }
  type ServiceProduct {
    id: Int! name: String! description: String time: Int! productLabels: [Named!]! price: Money! vat: Money!
  }
  type Capacity { resourceId: Int! availableCapacity: Int! }
  type Staff { id: Int! name: String! type: String! }
  type Timeslot {
    duration: Duration! availableSlots: Int! availableCapacity: [Capacity!]! selectableResources: [Staff!] price: Money!
  }
  type Requirement { id: Int! label: String! selectable: Boolean! type: String! }
  type ServiceResources { resourceRequirement: [Requirement!]! resources: [Resource!] }
  type OrderNumber { id: ID! number: String! }
  type ServiceBooking {
    id: Int! isDebited: Boolean! shouldAutoRefundOnCancel: Boolean! serviceProduct: Named! businessUnit: Named!
    duration: Duration! order: OrderNumber! price: Money! selectedResource: Staff
  }
  type ValuecardProduct {
    id: Int! name: String! description: String allowOptionalAmount: Boolean! requiresMembership: Boolean!
    productLabels: [Named!]! price: Money! vat: Money! validForProducts: [Named!]!
  }
  type PaymentMethod { id: Int! type: String! }
  type Valuecard {
    id: Int! number: String! validForProducts: [Named!]! valueCardProduct: Named! type: String!
    allowNegativeUnits: Boolean! unitsLeft: Int! amountLeft: Int! validUntil: String! isValid: Boolean!
  }
  extend type Query {
    serviceProducts(webCategory: Int, customer: Int, businessUnit: Int): [ServiceProduct!]!
    serviceProduct(serviceId: Int!): ServiceProduct
    serviceProductSuggestions(serviceId: Int!, businessUnit: Int!, start: String, end: String): [Timeslot!]!
    serviceResources(serviceProductId: Int!, businessUnitId: Int!): [ServiceResources!]!
    serviceBookings(customerId: Int!): [ServiceBooking!]!
    valuecardProducts(webCategory: Int, businessUnit: Int): [ValuecardProduct!]!
    paymentmethods(businessUnitId: Int!): [PaymentMethod!]!
    valuecards(customerId: Int!): [Valuecard!]!
  }`;

/**
 * The two ends come in different forms: start as the long text that moment reads, end as a bare
 * date such as "2026-05-11".
 */
interface Window {
  serviceId: number;
  start?: string;
  end?: string;
}

/** Services, value cards and how to pay, as the booking system's front has them. */
export const shopFront: GraphqlPart = {
  typeDefs,
  resolvers: {
    Query: {
      serviceProducts: () => services,
      // An unknown id finds nothing, which becomes null in the reply.
      serviceProduct: (_, { serviceId }: { serviceId: number }) => services.find(({ id }) => id === serviceId),
      // The end day itself is not included: "2026-05-11" becomes local midnight at its start, and
      // freeTimes drops whatever begins then or later.
      serviceProductSuggestions: (_, { serviceId, start, end }: Window, { db }) =>
        freeTimes(db, serviceId, moment(start), new Date(`${end}T00:00`)),
      // Lists the staff of a service whether or not they are free; who can be chosen at a given
      // time is in the Timeslot. An unknown service gives an empty list of resources.
      serviceResources: (_, { serviceProductId }: { serviceProductId: number }) => [
        { resourceRequirement: [], resources: staffOf(serviceProductId) },
      ],
      serviceBookings(_, { customerId }: { customerId: number }, { db, me }) {
        checkCustomer(me, customerId);
        return db.booking.services.filter(({ memberId }) => memberId === me.user.id);
      },
      valuecardProducts: () => valuecardProducts,
      paymentmethods: () => [
        { id: 1, type: 'SWISH' },
        { id: 2, type: 'CARD_DEBIT' },
        { id: 3, type: 'INVOICE' },
      ],
      // Used-up cards stay in the list, with nothing left on them.
      valuecards(_, { customerId }: { customerId: number }, { db, me }) {
        checkCustomer(me, customerId);
        return db.booking.cards.filter(({ memberId }) => memberId === me.user.id);
      },
    },
  },
};
