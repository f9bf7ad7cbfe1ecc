import { CombinedGraphQLErrors } from '@apollo/client';
import {
  BOOK_CLASS,
  type BookReply,
  bookReplyShape,
  CANCEL_CLASS,
  ownBookingsShape,
  PARTICIPATIONS_QUERY,
} from '@/api/booking/chain/queries';
import { client } from '@/api/graphql/chainClient';
import { readShape } from '@/api/shape';
import { strings } from '@/i18n/strings';
import { showMessage } from '../../dialogs';
import { allBookings, compoundId } from './ownBookings';
import { readAgain } from './readAgain';

/** What the chain itself says of a request that it could not answer. */
const wordsOf = (failure: unknown): string | undefined =>
  CombinedGraphQLErrors.is(failure) ? failure.errors[0]?.message : undefined;

/** Whether the chain says that the member has no such booking. */
async function isFree(externalId: number, bookingId: string): Promise<boolean> {
  const query = { query: PARTICIPATIONS_QUERY, variables: { externalId }, fetchPolicy: 'network-only' } as const;
  const reply = await client.query(query).catch(() => undefined);
  const lists = readShape(reply?.data, ownBookingsShape);
  return !!lists && !allBookings(lists).some(({ booking }) => compoundId(booking) === bookingId);
}

/**
 * Resolves to whether it worked. If not, the member has been told, and sees how things stand now. `isDone` tells of what
 * was refused whether there was nothing left to do.
 */
async function ask(request: Promise<BookReply | undefined>, isDone?: () => Promise<boolean>): Promise<boolean> {
  let failure: unknown;
  const answer = await request.catch((error: unknown) => {
    failure = error;
  });
  const reply = readShape(answer, bookReplyShape);
  const hasWorked = !!(reply?.success || (await isDone?.()));
  if (!hasWorked && reply) showMessage(strings('failed'), reply.errorMessage || strings('connection_error'));
  else if (!hasWorked) showMessage(strings('error_catcher_title'), wordsOf(failure) || strings('connection_error'));
  await readAgain();
  return hasWorked;
}

/** Books a class, or lines up for it. `bookingId` is compound: "204p17". */
export const bookClass = (externalId: number, bookingId: string): Promise<boolean> =>
  ask(
    client.mutate({ mutation: BOOK_CLASS, variables: { externalId, bookingId } }).then(({ data }) => data?.bookClass),
  );

/** Gives up a place, also in the queue or with a personal trainer. Another phone may have done so already. */
export const cancelClass = (externalId: number, bookingId: string): Promise<boolean> =>
  ask(
    client
      .mutate({ mutation: CANCEL_CLASS, variables: { externalId, bookingId } })
      .then(({ data }) => data?.cancelClass),
    () => isFree(externalId, bookingId),
  );
