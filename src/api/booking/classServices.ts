/*
 * Reads gyms, classes and the member's own bookings, and books and cancels classes. Each method
 * gives `ask` or `askList` a root field, a document, variables and a shape, and resolves to that
 * field's value. Whatever names the customer waits for `brpCustomer` and rejects without one.
 * Booking goes by the id of a class, but cancelling needs the id and type of the booking record,
 * which come from `book` or `bookings`.
 */
import { maybe } from '../shape';
import { ASSETS, ask, askList } from './ask';
import { brpCustomer } from './brpCustomer';
import {
  assetsShape,
  type BrpBooking,
  type BrpClass,
  type BrpCustomer,
  bookingShape,
  type ClassProduct,
  classShape,
  type Named,
  namedShape,
  type UnitResource,
  type WebCategory,
} from './records';

/**
 * Shared by `classes` and `oneClass`, which also read it with the same shape, so a class has the
 * same fields from either.
 */
const CLASS = `{
  id
  name
  duration { start end }
  businessUnit { id name }
  groupActivityProduct { id name }
  instructors { id name }
  locations { id name }
  externalMessage
  slots { total totalBookable reservedForDropin leftToBook leftToBookIncDropin hasWaitingList inWaitingList }
}`;

/**
 * `groupActivity.id` is the class, not the booking. The id to cancel by sits in the part that
 * `type` names: for "groupActivityBooking" it is `groupActivityBooking.id`.
 */
const BOOKING = `{
  type
  groupActivity { id name }
  businessUnit { id name }
  groupActivityBooking { id }
  waitingListBooking { id waitingListPosition }
  duration { start end }
  customer { id firstName lastName }
}`;

/** The gyms, and who and what belongs to them. */
export const BrpUnitService = {
  businessUnits: () =>
    askList<Named>('businessUnits', 'query BusinessUnitsQuery { businessUnits { id name } }', {}, namedShape),

  resources: (businessUnitId: number) =>
    askList<UnitResource>(
      'businessUnitResources',
      `query BusinessUnitsResourcesQuery($businessUnitId: Int!) {
        businessUnitResources(businessUnitId: $businessUnitId) { id name type externalDescription ${ASSETS} }
      }`,
      { businessUnitId },
      { id: 'id', assets: assetsShape },
    ),

  // `$type` is optional and the variables are empty, so the argument counts as not given and the
  // categories are not narrowed by type.
  webCategories: () =>
    askList<WebCategory>(
      'webCategories',
      `query WebCategoriesQuery($type: Int) {
        webCategories(type: $type) {
          id name description sortOrder type productType highlight businessUnit { id name } ${ASSETS}
        }
      }`,
      {},
      { id: 'id', name: maybe('text', ''), assets: assetsShape },
    ),

  // The gym may be missing from the reply without making the customer unreadable.
  customer: async () =>
    ask<BrpCustomer>(
      'customer',
      `query CustomerQuery($customerId: Int!) {
        customer(customerId: $customerId) { firstName lastName email businessUnit { id name } }
      }`,
      { customerId: await brpCustomer() },
      { businessUnit: maybe(namedShape) },
    ),
};

/**
 * `classes` sends this object as the variables just as it is, so the field names must equal those
 * after `$` in its document. A field renamed only here would leave its variable unset.
 */
export interface ClassSearch {
  businessUnitIds: readonly number[];
  /** As `brpTime` writes them. */
  start: string;
  end: string;
  /** Without one, classes of every category. */
  webCategory?: number;
}

/**
 * A refusal by the booking system's rules arrives as a normal reply with `success` false, so
 * callers must look at it besides catching failures.
 */
export interface CancelReply {
  success: boolean;
  /** A code, or a text for members. */
  errorMessage?: string;
}

export interface BookReply extends CancelReply {
  /**
   * The new record comes along, so a caller can cancel again without loading `bookings` first.
   */
  booking?: BrpBooking;
}

export const BrpClassService = {
  // A row that cannot be read is left out and the others stay: of three classes, one with a null
  // duration leaves two.
  classes: (search: ClassSearch) =>
    askList<BrpClass>(
      'groupActivities',
      `query GroupActivitiesQuery($businessUnitIds: [Int!], $start: String, $end: String, $webCategory: Int) {
        groupActivities(businessUnitIds: $businessUnitIds, start: $start, end: $end, webCategory: $webCategory) ${CLASS}
      }`,
      search,
      classShape,
    ),

  oneClass: (businessUnitId: number, activityId: number) =>
    ask<BrpClass>(
      'groupActivity',
      `query GroupActivityQuery($businessUnitId: Int!, $activityId: Int!) {
        groupActivity(businessUnitId: $businessUnitId, activityId: $activityId) ${CLASS}
      }`,
      { businessUnitId, activityId },
      classShape,
    ),

  product: (businessUnitId: number, productId: number) =>
    ask<ClassProduct>(
      'groupActivityProduct',
      `query GroupActivityProductQuery($businessUnitId: Int!, $productId: Int!) {
        groupActivityProduct(businessUnitId: $businessUnitId, productId: $productId) {
          id name productLabels { id name } description ${ASSETS}
        }
      }`,
      { businessUnitId, productId },
      { description: maybe('text'), assets: assetsShape },
    ),

  // Null in place of the list gives [], unless the reply also carries errors; then this rejects.
  bookings: async () =>
    askList<BrpBooking>(
      'bookings',
      `query BookingsQuery($customerId: Int!) { bookings(customerId: $customerId) ${BOOKING} }`,
      { customerId: await brpCustomer() },
      bookingShape,
    ),

  /** Also joins the queue of a full class. */
  book: async (activityId: number) =>
    ask<BookReply>(
      'bookActivity',
      `mutation BookActivity($customerId: Int!, $activityId: Int!) {
        bookActivity(customerId: $customerId, activityId: $activityId) { success errorMessage booking ${BOOKING} }
      }`,
      { customerId: await brpCustomer(), activityId },
      { errorMessage: maybe('text'), booking: maybe(bookingShape) },
    ),

  // `bookingId` and `type` must come from the same record. The id of a booked place sent as
  // "waitingListBooking" is answered with `success` false.
  cancel: async (bookingId: number, type: BrpBooking['type']) =>
    ask<CancelReply>(
      'cancelActivity',
      `mutation CancelActivity($customerId: Int!, $bookingId: Int!, $type: String!) {
        cancelActivity(customerId: $customerId, bookingId: $bookingId, type: $type) { success errorMessage }
      }`,
      { customerId: await brpCustomer(), bookingId, type },
      { errorMessage: maybe('text') },
    ),
};
