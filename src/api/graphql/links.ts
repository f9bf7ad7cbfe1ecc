import { ApolloLink, CombinedGraphQLErrors, HttpLink, ServerError } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { OperationTypeNode } from 'graphql';
import { defer, from, map, mergeMap, type Observable, of, tap, throwError } from 'rxjs';
import { isRecord, parseJson } from '@/lib/records';
import { fetchText } from '../fetchText';
import { inSession } from '../session';
import { accessTo, renewAfter } from './endpoints';
import { isReadable } from './isReadable';
import { withoutGaps } from './withoutGaps';

/** An operation chooses its service with `context: { clientName }`. */
const routeLink = new SetContextLink(async ({ clientName, headers }) => {
  const { uri, authorization } = await accessTo(clientName);
  return { uri, headers: { ...headers, authorization } };
});

function errorsIn(failure: unknown): unknown {
  if (CombinedGraphQLErrors.is(failure)) return failure.errors;
  const body = ServerError.is(failure) ? parseJson(failure.bodyText) : undefined;
  return isRecord(body) ? body.errors : undefined;
}

/** As for any request, a refused token is renewed, and the operation sent once more. */
const renewalLink = new ErrorLink(({ error, operation, forward }) => {
  const { headers } = operation.getContext();
  const renewal = renewAfter(errorsIn(error), String(headers?.authorization));
  return (
    renewal &&
    from(renewal).pipe(
      mergeMap((isRenewed) =>
        isRenewed ? forward(operation) : throwError(() => new Error('The sign-in could not be renewed')),
      ),
    )
  );
});

async function fetchReply(...[address, init]: Parameters<typeof fetch>): Promise<Response> {
  const { response, text } = await inSession(fetchText(String(address), init));
  return new Response(text, response);
}

const gapLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      // A text or a list in its place would pass for an answer that lacks every field.
      if (!isRecord(result.data ?? {})) throw new Error('The answer has no data');
      return { ...result, data: withoutGaps(result.data) };
    }),
  ),
);

/** A change with `errors` has failed, whatever else it answers. */
const partialLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map(({ errors, ...answer }) => {
      if (!errors) return answer;
      const isQuery = operation.operationType === OperationTypeNode.QUERY;
      return isQuery && isReadable(answer.data, operation.query, errors) ? answer : { ...answer, errors };
    }),
  ),
);

let savings = 0;
const countSaving = () => {
  savings += 1;
};

/** What was answered while something was being saved may not know of it, and would take its place in the cache. */
const freshLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === OperationTypeNode.MUTATION) {
    return forward(operation).pipe(tap({ next: countSaving, error: countSaving }));
  }
  const ask = (): Observable<ApolloLink.Result> =>
    defer(() => {
      const before = savings;
      return forward(operation).pipe(mergeMap((result) => (before === savings ? of(result) : ask())));
    });
  return ask();
});

export const createLink = (): ApolloLink =>
  ApolloLink.from([partialLink, renewalLink, freshLink, gapLink, routeLink, new HttpLink({ fetch: fetchReply })]);
