import { CombinedGraphQLErrors } from '@apollo/client';
import { BOOK_CLASS, type BookReply, bookReplyShape, CANCEL_CLASS } from '@/api/fendra/bookingQueries';
import { client } from '@/api/graphql/chainClient';
import { readShape, type Shape } from '@/api/shape';
import { strings } from '@/i18n/strings';
import { showMessage } from '@/store/alerts';
import { readAgain } from './followBookings';

/** What the chain itself says of a request that it could not answer. */
const wordsOf = (failure: unknown): string | undefined =>
  CombinedGraphQLErrors.is(failure) ? failure.errors[0]?.message : undefined;

/** Ends with whether it worked. If not, the member has been told, and sees how things stand now. */
async function ask(request: Promise<BookReply | undefined>): Promise<boolean> {
  let failure: unknown;
  const answer = await request.catch((error: unknown) => {
    failure = error;
  });
  const reply = readShape(answer, bookReplyShape as Shape) as BookReply | undefined;
  if (!reply) showMessage(strings('error_catcher_title'), wordsOf(failure) || strings('connection_error'));
  else if (!reply.success) showMessage(strings('failed'), reply.errorMessage || strings('connection_error'));
  await readAgain();
  return !!reply?.success;
}

/** Books a class, or lines up for it. `bookingId` is compound: "204p17". */
export const bookClass = (externalId: number, bookingId: string): Promise<boolean> =>
  ask(
    client.mutate({ mutation: BOOK_CLASS, variables: { externalId, bookingId } }).then(({ data }) => data?.bookClass),
  );

/** Gives up a place, also in the queue or with a personal trainer. */
export const cancelClass = (externalId: number, bookingId: string): Promise<boolean> =>
  ask(
    client
      .mutate({ mutation: CANCEL_CLASS, variables: { externalId, bookingId } })
      .then(({ data }) => data?.cancelClass),
  );
