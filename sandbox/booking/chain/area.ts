import { GraphQLError } from 'graphql';
import type { Area, GraphqlContext } from '../../core/area';
import { type Db, day } from '../../core/db';
import { detailsOf } from '../../gym/centers';
import { DEMO_ID, externalIdOf } from '../../user/members';
import { book, cancel, personalBookings, toParticipation, userBookings } from './bookings';
import { LIVE_PATH, liveLine } from './live';
import { classesBetween, classId, sought } from './timetable';

interface Asked {
  externalId: number;
  centerId: string;
  centerIds: string[];
  from: string;
  to: string;
  bookingId: string;
}

/** The chain's answers are for the member whose number is asked with. */
const own =
  (answer: (context: GraphqlContext, asked: Asked) => unknown) =>
  (_parent: never, asked: never, context: GraphqlContext) => {
    if ((asked as Asked).externalId === externalIdOf(context.me.user.id)) return answer(context, asked);
    throw new GraphQLError('This number belongs to another member.', { extensions: { code: 'FORBIDDEN' } });
  };

/** Evening classes of the demo member's gym; the same days have others in demand. */
const evening = { booked: 45, queued: 50 + sought.queued };

function seedEntries(db: Db): void {
  const demo = (center: string, daysAhead: number, index: number) => ({
    memberId: DEMO_ID,
    center,
    id: classId(day(db, daysAhead), index),
  });
  db.chain = {
    entries: [
      demo('204', -1, evening.booked),
      demo('204', -1, evening.queued),
      demo('204', 1, evening.booked),
      demo('204', 2, evening.queued),
      demo('101', 4, 7),
    ],
    // An id is unique only within its gym.
    personal: [
      {
        memberId: DEMO_ID,
        center: '204',
        id: 41,
        activityType: 'STAFF_BOOKING',
        name: 'Personal training 60',
        day: day(db, 3),
        time: '12:00',
        minutes: 60,
        instructor: 'Nora Falk',
        room: 'Meet at the desk',
        description: 'Your own hour with a personal trainer. Tell her at the start how you have slept and what hurts.',
      },
      {
        memberId: DEMO_ID,
        center: '101',
        id: 41,
        activityType: 'COURSE',
        name: 'Learn to lift',
        day: day(db, 6),
        time: '18:00',
        minutes: 75,
        instructor: 'Henrik Dahl',
        room: 'Hall A',
        description: 'The second of four evenings: the deadlift, from an empty bar to a weight that suits you.',
      },
    ],
  };
}

/** The gym chain's classes, and its members' places in them. */
export const chainBookingArea: Area = {
  hints: ['Fendra and Kelstad: at Harbour, the classes at 07:00 have one place left, and those at 08:00 are full.'],

  seed: seedEntries,

  sockets: { [LIVE_PATH]: liveLine },

  graphql: {
    chain: {
      typeDefs: `
        type BookingId { center: String! id: Int! }
        type Activity { activityType: String! name: String! }
        type Booking {
          bookingId: BookingId! activity: Activity! name: String date: String! instructorNames: [String!]
        }
        type Participation { state: String! duration: Int! booking: Booking! }
        extend type Query {
          userBookings(externalId: Int!): [Participation!]
          personalBookings(externalId: Int!): [Participation!]
        }`,
      guessed: `
        extend type Booking { room: String description: String capacity: Int booked: Int queued: Int }
        extend type Participation { startTime: String! queuePosition: Int }
        type Timetable { name: String! days: [String!]! }
        type Exception { date: String! hours: String! }
        type CenterDetails {
          webName: String! email: String phone: String url: String timetables: [Timetable!] exceptions: [Exception!]
        }
        type BookReply { success: Boolean! errorMessage: String }
        extend type Query {
          classes(externalId: Int!, centerIds: [String!]!, from: String!, to: String!): [Participation!]
          center(externalId: Int!, centerId: String!): CenterDetails
        }
        extend type Mutation {
          bookClass(externalId: Int!, bookingId: String!): BookReply!
          cancelClass(externalId: Int!, bookingId: String!): BookReply!
        }`,
      resolvers: {
        Query: {
          userBookings: own(userBookings),
          personalBookings: own(personalBookings),
          classes: own(({ db, me }, { centerIds, from, to }) =>
            classesBetween(db, centerIds, from, to).map((one) => toParticipation(db, one, me.user.id)),
          ),
          center: own(({ db }, { centerId }) => detailsOf(db, centerId)),
        },
        Mutation: {
          bookClass: own((context, { bookingId }) => book(context, bookingId)),
          cancelClass: own((context, { bookingId }) => cancel(context, bookingId)),
        },
      },
    },
  },
};
