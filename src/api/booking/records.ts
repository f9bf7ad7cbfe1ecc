import { listOf, maybe, number, type Shape } from '../shape';

export interface Named {
  id: number;
  name: string;
}

export const namedShape: Shape<Named> = { id: 'id', name: maybe('text', '') };

/** Date-times. */
export interface Duration {
  start: string;
  end: string;
}

export const durationShape: Shape<Duration> = { start: 'text', end: 'text' };

export interface BrpAsset {
  reference: string;
  /** "MAIN" marks a main picture. */
  type: string;
  contentType: string;
  contentUrl: string;
  /** In pixels. */
  imageWidth: number;
  imageHeight: number;
}

export interface WithAssets {
  assets?: readonly BrpAsset[];
}

export const assetsShape: Shape = maybe(listOf({ contentUrl: 'text', imageWidth: number }));

export interface Slots {
  total: number;
  totalBookable: number;
  reservedForDropin: number;
  leftToBook: number;
  leftToBookIncDropin: number;
  /** 1 when the class keeps a waiting list. */
  hasWaitingList: number;
  inWaitingList: number;
}

export interface BrpClass {
  id: number;
  name: string;
  duration: Duration;
  businessUnit: Named;
  /** What describes the class. */
  groupActivityProduct?: Named;
  instructors?: readonly Named[];
  /** Rooms. */
  locations?: readonly Named[];
  externalMessage?: string;
  slots?: Slots;
}

export const classShape: Shape<BrpClass> = {
  id: 'id',
  name: maybe('text', ''),
  duration: durationShape,
  businessUnit: namedShape,
  groupActivityProduct: maybe(namedShape),
  instructors: maybe(listOf(namedShape)),
  locations: maybe(listOf(namedShape)),
  externalMessage: maybe('text'),
  slots: maybe({
    total: maybe(number),
    totalBookable: maybe(number),
    leftToBook: maybe(number),
    // A front may say true.
    hasWaitingList: (value: unknown) => Number(value) || 0,
    inWaitingList: maybe(number),
  }),
};

/** A place in a class, or in its queue. */
export interface BrpBooking {
  /** The name of the member below that holds the booking itself. */
  type: 'groupActivityBooking' | 'waitingListBooking';
  groupActivity?: Named;
  businessUnit: Named;
  groupActivityBooking?: { id: number };
  waitingListBooking?: { id: number; waitingListPosition: number };
  duration: Duration;
  customer: { id: number; firstName: string; lastName: string };
}

export const bookingShape: Shape<BrpBooking> = {
  type: 'text',
  groupActivity: maybe(namedShape),
  businessUnit: namedShape,
  groupActivityBooking: maybe({ id: 'id' }),
  waitingListBooking: maybe({ id: 'id' }),
  duration: durationShape,
};

export interface ClassProduct extends Named, WithAssets {
  productLabels: readonly Named[];
  description?: string;
}

/** Among others the instructors. */
export interface UnitResource extends Named, WithAssets {
  type: string;
  externalDescription: string;
}

export interface BrpCustomer {
  firstName: string;
  lastName: string;
  email: string;
  /** The home gym. */
  businessUnit?: Named;
}

/** What a gym sells is sorted into these. */
export interface WebCategory extends Named, WithAssets {
  description: string;
  sortOrder: number;
  type: string;
  productType: 'GROUP_ACTIVITY' | 'SERVICE' | 'VALUE_CARD';
  highlight: boolean;
  businessUnit: Named;
}
