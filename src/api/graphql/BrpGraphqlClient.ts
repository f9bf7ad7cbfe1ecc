import { settings } from '@/config/settings';
import { isRecord, parseJson } from '@/lib/records';
import { apiHost } from '../apiHost';
import { fetchText } from '../fetchText';
import { ResponseError } from '../ResponseError';
import { inSession } from '../session';
import { readShape, type Shape } from '../shape';
import { operationBody } from './operationBody';
import { withoutGaps } from './withoutGaps';

async function post<Data>(query: string, variables?: object, shape: Shape = 'record'): Promise<Data> {
  const { token } = await apiHost().getBrpAccess();
  const { response, text } = await fetchText(`${settings.brpGraphqlHost}/pelno_brp_graphql/graphql`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: token },
    body: operationBody(query, variables),
  });
  const body = parseJson(text);
  const data = isRecord(body) && !body.errors ? readShape(withoutGaps(body.data), shape) : undefined;
  if (!response.ok || !data) throw new ResponseError(response, body);
  return data as Data;
}

/** The booking system's front. It keeps nothing itself: `serverCache` holds what it answers. */
export const BrpGraphqlClient = {
  /** Resolves to the answer's data as their shape describes them, and rejects when there are none. */
  request: <Data>(query: string, variables?: object, shape?: Shape<Data>): Promise<Data> =>
    inSession(post<Data>(query, variables, shape as Shape)),
};
