import { gql, type TypedDocumentNode } from '@apollo/client';
import type { Day } from '@/lib/days';
import { maybe, type Shape } from '../../shape';
import {
  type Participation,
  type ParticipationDetails,
  participationDetailsListShape,
  participationsShape,
} from './records';

interface Member {
  /** The member's number with the chain. */
  externalId: number;
}

const participation = `
  state
  duration
  booking { bookingId { center id } activity { activityType name } name date instructorNames }
`;

const details = `
  startTime
  queuePosition
  booking { bookingId { center id } room description capacity booked queued }
`;

export interface OwnBookings {
  userBookings: Participation[];
  /** Personal trainings and courses. */
  personalBookings: Participation[];
}

export const PARTICIPATIONS_QUERY: TypedDocumentNode<OwnBookings, Member> = gql`
  query ParticipationsQuery($externalId: Int!) {
    userBookings(externalId: $externalId) { ${participation} }
    personalBookings(externalId: $externalId) { ${participation} }
  }
`;

export const ownBookingsShape: Shape<OwnBookings> = {
  userBookings: participationsShape,
  personalBookings: participationsShape,
};

export type BookingDetails = Record<keyof OwnBookings, ParticipationDetails[]>;

/**
 * What only adds to the bookings. A service refuses a whole document for one field that it doesn't have, so this is a
 * document of its own, with a place of its own in the cache.
 */
export const BOOKING_DETAILS_QUERY: TypedDocumentNode<BookingDetails, Member> = gql`
  query BookingDetailsQuery($externalId: Int!) {
    userBookings(externalId: $externalId) @connection(key: "details", filter: ["externalId"]) { ${details} }
    personalBookings(externalId: $externalId) @connection(key: "details", filter: ["externalId"]) { ${details} }
  }
`;

export const bookingDetailsShape: Shape<BookingDetails> = {
  userBookings: participationDetailsListShape,
  personalBookings: participationDetailsListShape,
};

interface Classes {
  classes: Participation[];
}

/** The classes of these gyms from the first day to the last. */
export const CLASSES_QUERY: TypedDocumentNode<Classes, Member & { centerIds: string[]; from: Day; to: Day }> = gql`
  query ClassesQuery($externalId: Int!, $centerIds: [String!]!, $from: String!, $to: String!) {
    classes(externalId: $externalId, centerIds: $centerIds, from: $from, to: $to) { ${participation} ${details} }
  }
`;

export const classesShape: Shape<Classes> = { classes: participationsShape };

export interface BookReply {
  success: boolean;
  /** Why not, in the service's own words. */
  errorMessage?: string | null;
}

export const bookReplyShape: Shape<BookReply> = { success: 'present', errorMessage: maybe('text') };

/** A booking is named as "204p17": its gym, and its id there. */
type OneBooking = Member & { bookingId: string };

export const BOOK_CLASS: TypedDocumentNode<{ bookClass: BookReply }, OneBooking> = gql`
  mutation BookClass($externalId: Int!, $bookingId: String!) {
    bookClass(externalId: $externalId, bookingId: $bookingId) { success errorMessage }
  }
`;

export const CANCEL_CLASS: TypedDocumentNode<{ cancelClass: BookReply }, OneBooking> = gql`
  mutation CancelClass($externalId: Int!, $bookingId: String!) {
    cancelClass(externalId: $externalId, bookingId: $bookingId) { success errorMessage }
  }
`;
