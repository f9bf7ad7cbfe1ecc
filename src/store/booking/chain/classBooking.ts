import { CombinedGraphQLErrors } from '@apollo/client';
import {
  BOOK_CLASS,
  type BookReply,
  bookReplyShape,
  CANCEL_CLASS,
  ownBookingsShape,
  PARTICIPATIONS_QUERY,
} from '@/api/booking/chain/queries';
import type { Participation } from '@/api/booking/chain/records';
import { client } from '@/api/graphql/chainClient';
import { readShape } from '@/api/shape';
import { strings } from '@/i18n/strings';
import { pageOnTop } from '@/navigation/AppNavigation';
import { showMessage, wantsRetry } from '../../dialogs';
import { lookLater, stopLooking } from '../lookLater';
import { tellBooked } from '../tellBooked';
import { allBookings, compoundId } from './ownBookings';
import { readAgain } from './readAgain';

/** What the chain itself says of a request that it could not answer. */
const wordsOf = (failure: unknown): string | undefined =>
  CombinedGraphQLErrors.is(failure) ? failure.errors[0]?.message : undefined;

/** What the member now has of the class: null for nothing, and undefined when the chain does not say. */
async function currentBooking(externalId: number, bookingId: string): Promise<Participation | null | undefined> {
  const query = { query: PARTICIPATIONS_QUERY, variables: { externalId }, fetchPolicy: 'network-only' } as const;
  const reply = await client.query(query).catch(() => undefined);
  const lists = readShape(reply?.data, ownBookingsShape);
  return lists && (allBookings(lists).find(({ booking }) => compoundId(booking) === bookingId) ?? null);
}

/**
 * Resolves to whether it worked. If not, the member has been told, and sees how things stand now. `isDone` tells of what
 * was refused, or got no answer, whether there was nothing left to do. `onLost` follows where nobody knows.
 */
async function ask(
  send: () => Promise<BookReply | undefined>,
  isDone: () => Promise<boolean>,
  onLost = () => {},
): Promise<boolean> {
  const { isOpen, goOn } = pageOnTop();
  let failure: unknown;
  const answer = await send().catch((error: unknown) => {
    failure = error;
  });
  const reply = readShape(answer, bookReplyShape);
  const hasWorked = !!(reply?.success || (await isDone()));
  const words = wordsOf(failure);
  const title = strings('error_catcher_title');
  if (!hasWorked && reply) showMessage(strings('failed'), reply.errorMessage || strings('connection_error'));
  else if (!hasWorked && (words || isOpen())) showMessage(title, words || strings('connection_error'));
  // Whoever has left the page can't press its button again.
  else if (!hasWorked && (await wantsRetry(strings('connection_error'), title)))
    return goOn(() => ask(send, isDone, onLost));
  if (!hasWorked && !reply && !words) onLost();
  await readAgain();
  return hasWorked;
}

/** Books a class, or lines up for it. `bookingId` is compound: "204p17". */
export function bookClass(externalId: number, bookingId: string): Promise<boolean> {
  const { isOpen } = pageOnTop();
  const look = () => currentBooking(externalId, bookingId);
  const onFound = ({ state, booking }: Participation) => isOpen() || tellBooked(state !== 'BOOKED', booking.name);
  stopLooking(bookingId);
  return ask(
    () =>
      client.mutate({ mutation: BOOK_CLASS, variables: { externalId, bookingId } }).then(({ data }) => data?.bookClass),
    async () => {
      const held = await look();
      if (held) onFound(held);
      return !!held;
    },
    () => lookLater(bookingId, look, onFound),
  );
}

/** Gives up a place, also in the queue or with a personal trainer. Another phone may have done so already. */
export function cancelClass(externalId: number, bookingId: string): Promise<boolean> {
  stopLooking(bookingId);
  return ask(
    () =>
      client
        .mutate({ mutation: CANCEL_CLASS, variables: { externalId, bookingId } })
        .then(({ data }) => data?.cancelClass),
    async () => (await currentBooking(externalId, bookingId)) === null,
  );
}
