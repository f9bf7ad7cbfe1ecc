import { settings } from '@/config/settings';
import { isRecord, parseJson } from '@/lib/records';
import { apiHost } from '../apiHost';
import { fetchText } from '../fetchText';
import { ResponseError } from '../ResponseError';
import { inSession } from '../session';
import { withoutGaps } from './withoutGaps';

async function post<Data>(query: string, variables?: object): Promise<Data> {
  const { response, text } = await fetchText(`${settings.brpGraphqlHost}/pelno_brp_graphql/graphql`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: apiHost().getBrpToken() },
    body: JSON.stringify({ query, variables }),
  });
  const body = parseJson(text);
  if (!response.ok || !isRecord(body) || body.errors || !isRecord(body.data)) throw new ResponseError(response, body);
  return withoutGaps(body.data as Data);
}

/** The booking system's front. It keeps nothing itself: `serverCache` holds what it answers. */
export const BrpGraphqlClient = {
  request: <Data>(query: string, variables?: object): Promise<Data> => inSession(post<Data>(query, variables)),
};
