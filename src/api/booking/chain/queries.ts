import { gql, type TypedDocumentNode } from '@apollo/client';
import type { Day } from '@/lib/days';
import { maybe, type Shape } from '../../shape';
import { type Participation, participationsShape } from './records';

interface Member {
  /** The member's number with the chain. */
  externalId: number;
}

const participation = `
  state
  duration
  startTime
  queuePosition
  booking {
    bookingId { center id }
    activity { activityType name }
    name
    date
    instructorNames
    room
    description
    capacity
    booked
    queued
  }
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

interface Classes {
  classes: Participation[];
}

/** The classes of these gyms from the first day to the last. */
export const CLASSES_QUERY: TypedDocumentNode<Classes, Member & { centerIds: string[]; from: Day; to: Day }> = gql`
  query ClassesQuery($externalId: Int!, $centerIds: [String!]!, $from: String!, $to: String!) {
    classes(externalId: $externalId, centerIds: $centerIds, from: $from, to: $to) { ${participation} }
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
