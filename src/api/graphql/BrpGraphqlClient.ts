import { settings } from '@/config/settings';
import { isRecord, parseJson } from '@/lib/records';
import { assertSecure } from '../apiConfig';
import { apiHost } from '../apiHost';
import { ResponseError } from '../ResponseError';
import { inSession } from '../session';

async function post<Data>(query: string, variables?: object): Promise<Data> {
  const url = `${settings.brpGraphqlHost}/pelno_brp_graphql/graphql`;
  assertSecure(url);
  const response = await fetch(url, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: apiHost().getBrpToken() },
    body: JSON.stringify({ query, variables }),
  });
  const body = parseJson(await response.text());
  if (!response.ok || !isRecord(body) || body.errors || !isRecord(body.data)) throw new ResponseError(response, body);
  return body.data as Data;
}

/** The booking system's front. It keeps nothing itself: `serverCache` holds what it answers. */
export const BrpGraphqlClient = {
  request: <Data>(query: string, variables?: object): Promise<Data> => inSession(post<Data>(query, variables)),
};
