import { BrpGraphqlClient } from '../graphql/BrpGraphqlClient';
import { listOf, maybe } from '../shape';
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

const ASSETS = 'assets { reference type contentType contentUrl imageWidth imageHeight }';

const CLASS = `
  id
  name
  duration { start end }
  businessUnit { id name }
  groupActivityProduct { id name }
  instructors { id name }
  locations { id name }
  externalMessage
  slots { total totalBookable reservedForDropin leftToBook leftToBookIncDropin hasWaitingList inWaitingList }`;

const BOOKING = `
  type
  groupActivity { id name }
  businessUnit { id name }
  groupActivityBooking { id }
  waitingListBooking { id waitingListPosition }
  duration { start end }
  customer { id firstName lastName }`;

/** The gyms, and who and what belongs to them. */
export const BrpUnitService = {
  businessUnits: () =>
    BrpGraphqlClient.request<{ businessUnits: Named[] }>(
      'query BusinessUnitsQuery { businessUnits { id name } }',
      undefined,
      { businessUnits: listOf(namedShape) },
    ),

  resources: (businessUnitId: number) =>
    BrpGraphqlClient.request<{ businessUnitResources: UnitResource[] }>(
      `query BusinessUnitsResourcesQuery($businessUnitId: Int!) {
        businessUnitResources(businessUnitId: $businessUnitId) { id name type externalDescription ${ASSETS} }
      }`,
      { businessUnitId },
      { businessUnitResources: listOf({ id: 'id', assets: assetsShape }) },
    ),

  webCategories: () =>
    BrpGraphqlClient.request<{ webCategories: WebCategory[] }>(
      `query WebCategoriesQuery($type: Int) {
        webCategories(type: $type) {
          id name description sortOrder type productType highlight businessUnit { id name } ${ASSETS}
        }
      }`,
      undefined,
      { webCategories: listOf({ id: 'id', name: maybe('text', ''), assets: assetsShape }) },
    ),

  customer: async () =>
    BrpGraphqlClient.request<{ customer: BrpCustomer }>(
      `query CustomerQuery($customerId: Int!) {
        customer(customerId: $customerId) { firstName lastName email businessUnit { id name } }
      }`,
      { customerId: await brpCustomer() },
      { customer: { businessUnit: maybe(namedShape) } },
    ),
};

export interface ClassSearch {
  businessUnitIds: readonly number[];
  /** As `brpTime` writes them. */
  start: string;
  end: string;
  /** Without one, classes of every category. */
  webCategory?: number;
}

export const BrpClassService = {
  classes: (search: ClassSearch) =>
    BrpGraphqlClient.request<{ groupActivities: BrpClass[] }>(
      `query GroupActivitiesQuery($businessUnitIds: [Int!], $start: String, $end: String, $webCategory: Int) {
        groupActivities(businessUnitIds: $businessUnitIds, start: $start, end: $end, webCategory: $webCategory) {${CLASS}
        }
      }`,
      search,
      { groupActivities: listOf(classShape) },
    ),

  oneClass: (businessUnitId: number, activityId: number) =>
    BrpGraphqlClient.request<{ groupActivity: BrpClass }>(
      `query GroupActivityQuery($businessUnitId: Int!, $activityId: Int!) {
        groupActivity(businessUnitId: $businessUnitId, activityId: $activityId) {${CLASS}
        }
      }`,
      { businessUnitId, activityId },
      { groupActivity: classShape },
    ),

  product: (businessUnitId: number, productId: number) =>
    BrpGraphqlClient.request<{ groupActivityProduct: ClassProduct }>(
      `query GroupActivityProductQuery($businessUnitId: Int!, $productId: Int!) {
        groupActivityProduct(businessUnitId: $businessUnitId, productId: $productId) {
          id name productLabels { id name } description ${ASSETS}
        }
      }`,
      { businessUnitId, productId },
      { groupActivityProduct: { description: maybe('text'), assets: assetsShape } },
    ),

  bookings: async () =>
    BrpGraphqlClient.request<{ bookings: BrpBooking[] }>(
      `query BookingsQuery($customerId: Int!) {
        bookings(customerId: $customerId) {${BOOKING}
        }
      }`,
      { customerId: await brpCustomer() },
      { bookings: listOf(bookingShape) },
    ),

  book: async (activityId: number) =>
    BrpGraphqlClient.request<{ bookActivity: BookReply }>(
      `mutation BookActivity($customerId: Int!, $activityId: Int!) {
        bookActivity(customerId: $customerId, activityId: $activityId) {
          success
          errorMessage
          booking {${BOOKING}
          }
        }
      }`,
      { customerId: await brpCustomer(), activityId },
      { bookActivity: { errorMessage: maybe('text'), booking: maybe(bookingShape) } },
    ),

  cancel: async (booking: { bookingId: number; type: string }) =>
    BrpGraphqlClient.request<{ cancelActivity: CancelReply }>(
      `mutation CancelActivity($customerId: Int!, $bookingId: Int!, $type: String!) {
        cancelActivity(customerId: $customerId, bookingId: $bookingId, type: $type) { success errorMessage }
      }`,
      { customerId: await brpCustomer(), ...booking },
      { cancelActivity: { errorMessage: maybe('text') } },
    ),
};

interface CancelReply {
  success: boolean;
  /** A code, or a text for members. */
  errorMessage?: string;
}

export interface BookReply extends CancelReply {
  booking?: BrpBooking;
}
