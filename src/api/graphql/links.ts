import { ApolloLink, CombinedGraphQLErrors, HttpLink, ServerError } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { map } from 'rxjs';
import { isRecord, parseJson } from '@/lib/records';
import { fetchText } from '../fetchText';
import { inSession } from '../session';
import { accessTo, renewAfter } from './endpoints';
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

const renewalLink = new ErrorLink(({ error }) => renewAfter(errorsIn(error)));

async function fetchReply(...[address, init]: Parameters<typeof fetch>): Promise<Response> {
  const { response, text } = await inSession(fetchText(String(address), init));
  return new Response(text, response);
}

const gapLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(map((result) => ({ ...result, data: withoutGaps(result.data) }))),
);

export const createLink = (): ApolloLink =>
  ApolloLink.from([renewalLink, gapLink, routeLink, new HttpLink({ fetch: fetchReply })]);
