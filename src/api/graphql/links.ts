import { ApolloLink, CombinedGraphQLErrors, HttpLink, ServerError } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { map } from 'rxjs';
import { TORVANE } from '@/config/brands';
import { config } from '@/config/config';
import { isWL } from '@/config/isWL';
import { settings } from '@/config/settings';
import { isRecord, parseJson } from '@/lib/records';
import { apiHost } from '../apiHost';
import { fetchText } from '../fetchText';
import { refreshOauthToken, refreshOauthTokenIfNeeded } from '../refresh';
import { inSession } from '../session';
import { heldAccessToken } from '../tokens';
import { withoutGaps } from './withoutGaps';

/** Chosen per operation with `context: { clientName }`. Without one it goes to the chain's own endpoint. */
type ClientName = 'pelno' | 'zezo' | 'lifo' | undefined;

async function bearer(): Promise<string> {
  await refreshOauthTokenIfNeeded();
  const token = heldAccessToken();
  return token ? `Bearer ${token}` : '';
}

function endpointOf(clientName: ClientName): { uri: string; authorize(): Promise<string> } {
  if (isWL(TORVANE)) {
    return { uri: clientName === 'lifo' ? settings.lifoGraphqlUrl : settings.pelnoGraphqlUrl, authorize: bearer };
  }
  if (clientName === 'zezo') return { uri: settings.zezoGraphqlUrl, authorize: () => apiHost().getZezoToken() };
  return { uri: clientName === 'pelno' ? settings.pelnoGraphqlUrl : config.fendraAppSyncDomain, authorize: bearer };
}

const routeLink = new SetContextLink(async ({ clientName, headers }) => {
  const { uri, authorize } = endpointOf(clientName);
  return { uri, headers: { ...headers, authorization: await inSession(authorize()) } };
});

function errorsIn(failure: unknown): readonly unknown[] {
  if (CombinedGraphQLErrors.is(failure)) return failure.errors;
  const body = ServerError.is(failure) ? parseJson(failure.bodyText) : undefined;
  return isRecord(body) && Array.isArray(body.errors) ? body.errors : [];
}

/** The refused operation still fails; the ones after it carry a fresh token. */
const renewalLink = new ErrorLink(({ error }) => {
  for (const { errorType, extensions } of errorsIn(error).filter(isRecord)) {
    const { code, serviceName } = isRecord(extensions) ? extensions : {};
    if (code === 'UNAUTHORIZED' && String(serviceName).includes('zezo')) void apiHost().getZezoToken(true);
    if (errorType === 'UnauthorizedException') void refreshOauthToken();
  }
});

async function fetchReply(...[address, init]: Parameters<typeof fetch>): Promise<Response> {
  const { response, text } = await inSession(fetchText(String(address), init));
  return new Response(text, response);
}

const gapLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(map((result) => ({ ...result, data: withoutGaps(result.data) }))),
);

export const createLink = (): ApolloLink =>
  ApolloLink.from([renewalLink, gapLink, routeLink, new HttpLink({ fetch: fetchReply })]);
