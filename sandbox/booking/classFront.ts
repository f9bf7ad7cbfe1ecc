/*
 * Answers the GraphQL queries about gyms, classes and bookings, and the two mutations that book
 * and cancel. The resolvers hold little logic: they check the arguments, call the timetable or the
 * bookings, and shape classes with toClass. Whatever concerns one customer first passes
 * checkCustomer, which compares the number in the query with the member of the token; after that
 * the work is done for the member in the context. Gyms, resources, categories and products are
 * fixed lists, the same for each caller.
 */
import type { BrpCustomer, WebCategory } from '@/api/booking/records';
import type { GraphqlPart } from '../core/area';
import { found } from '../core/refusal';
import { photoOf } from '../media/addresses';
import { book, bookingsOf, cancel, toClass } from './bookings';
import { checkCustomer, moment } from './checks';
import { businessUnits, classesBetween, findClass, picture, products, resources } from './timetable';

/**
 * Taken when the module loads. It stands as the gym of each category and each customer.
 */
const home = found(businessUnits[0], 'home gym');

/**
 * A higher id gets a lower sortOrder: 501 gives -401 and 504 gives -404.
 */
const category = (id: number, name: string, productType: WebCategory['productType'], motif: string): WebCategory => ({
  id,
  name,
  description: '',
  sortOrder: 100 - id,
  type: 'WEB',
  productType,
  highlight: false,
  businessUnit: home,
  assets: picture(photoOf(motif), 600, 1200),
});

/**
 * Named because groupActivities has to know this category from the others.
 */
const CALM = 502;

const webCategories = [
  category(501, 'Group classes', 'GROUP_ACTIVITY', 'dance'),
  category(CALM, 'Yoga and pilates', 'GROUP_ACTIVITY', 'yoga'),
  category(503, 'Personal training', 'SERVICE', 'personal-training'),
  category(504, 'Value cards', 'VALUE_CARD', 'value-card'),
];

/**
 * Query and Mutation are only extended here, so the schema must define them elsewhere. Named,
 * Duration and Resource are also used by the type definitions of the shop's front, which has no
 * definitions of its own for them.
 */
const typeDefs = `
  type Named { id: Int! name: String! }
  type Duration { start: String! end: String! }
  type Asset {
    reference: String! type: String! contentType: String! contentUrl: String! imageWidth: Int! imageHeight: Int!
  }
  type Slots {
    total: Int! totalBookable: Int! reservedForDropin: Int! leftToBook: Int! leftToBookIncDropin: Int!
    hasWaitingList: Int! inWaitingList: Int!
  }
  type GroupActivity {
    id: Int! name: String! duration: Duration! businessUnit: Named! groupActivityProduct: Named!
    instructors: [Named!] locations: [Named!] externalMessage: String slots: Slots
  }
  type GroupActivityProduct {
    id: Int! name: String! productLabels: [Named!]! description: String assets: [Asset!]
  }
  type Resource { id: Int! name: String! type: String! externalDescription: String assets: [Asset!] }
  type WebCategory {
    id: Int! name: String! description: String sortOrder: Int! type: String! productType: String! highlight: Boolean!
    businessUnit: Named! assets: [Asset!]
  }
  type BookingCustomer { id: Int! firstName: String! lastName: String! }
  type Customer { firstName: String! lastName: String! email: String! businessUnit: Named }
  type GroupActivityBooking { id: Int! }
  type WaitingListBooking { id: Int! waitingListPosition: Int! }
  type Booking {
    type: String! groupActivity: Named businessUnit: Named! groupActivityBooking: GroupActivityBooking
    waitingListBooking: WaitingListBooking duration: Duration! customer: BookingCustomer!
  }
  type BookReply { success: Boolean! errorMessage: String booking: Booking }
  type CancelReply { success: Boolean! errorMessage: String }
  extend type Query {
    businessUnits: [Named!]!
    businessUnitResources(businessUnitId: Int!): [Resource!]!
    webCategories(type: Int): [WebCategory!]!
    customer(customerId: Int!): Customer
    groupActivities(businessUnitIds: [Int!], start: String, end: String, webCategory: Int): [GroupActivity!]!
    groupActivity(businessUnitId: Int!, activityId: Int!): GroupActivity
    groupActivityProduct(businessUnitId: Int!, productId: Int!): GroupActivityProduct
    bookings(customerId: Int!): [Booking!]!
  }
  extend type Mutation {
    bookActivity(customerId: Int!, activityId: Int!): BookReply!
    cancelActivity(customerId: Int!, bookingId: Int!, type: String!): CancelReply!
  }`;

/**
 * Start and end are optional for GraphQL but not for the resolver: moment refuses a missing one.
 * Missing gyms count as an empty list.
 */
interface WeekArguments {
  businessUnitIds?: number[];
  start?: string;
  end?: string;
  webCategory?: number;
}

/** Classes and their bookings, as the booking system's front has them. */
export const classFront: GraphqlPart = {
  typeDefs,
  resolvers: {
    Query: {
      businessUnits: () => businessUnits,
      businessUnitResources: () => resources,
      webCategories: () => webCategories,
      // The number must be 7000 plus the member's user id, so user 5 passes with 7005 and is
      // refused with any other. The reply is then read from the token's member, not looked up by
      // the number.
      customer(_, { customerId }: { customerId: number }, context): BrpCustomer {
        checkCustomer(context.me, customerId);
        const { firstname: firstName, lastname: lastName, email } = context.me.user;
        return { firstName, lastName, email, businessUnit: home };
      },
      // Only the calm category narrows the list. With any other category, or none, calm classes
      // stay in along with the rest.
      groupActivities: (_, { businessUnitIds = [], start, end, webCategory }: WeekArguments, { db }) =>
        classesBetween(db, businessUnitIds, moment(start), moment(end))
          .filter(({ isCalm }) => webCategory !== CALM || isCalm)
          .map((one) => toClass(db, one)),
      // The class is found by its id alone, so the gym is compared afterwards. A class of another
      // gym gives null, just as an unknown id does.
      groupActivity(_, { businessUnitId, activityId }: { businessUnitId: number; activityId: number }, { db }) {
        const one = findClass(db, activityId);
        return one?.businessUnit.id === businessUnitId ? toClass(db, one) : null;
      },
      // The gym in the query plays no part, and an unknown product becomes null in the reply.
      groupActivityProduct: (_, { productId }: { productId: number }) => products.find(({ id }) => id === productId),
      bookings(_, { customerId }: { customerId: number }, context) {
        checkCustomer(context.me, customerId);
        return bookingsOf(context);
      },
    },
    Mutation: {
      // The check has to come before book, which gets the context and not the customer's number.
      bookActivity(_, { customerId, activityId }: { customerId: number; activityId: number }, context) {
        checkCustomer(context.me, customerId);
        return book(context, activityId);
      },
      // The type goes on to cancel as it came; GraphQL requires it to be there but takes any text.
      cancelActivity(
        _,
        { customerId, bookingId, type }: { customerId: number; bookingId: number; type: string },
        context,
      ) {
        checkCustomer(context.me, customerId);
        return cancel(context, bookingId, type);
      },
    },
  },
};
