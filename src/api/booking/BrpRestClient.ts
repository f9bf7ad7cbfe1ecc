import { config } from '@/config/config';
import { isRecord, parseJson } from '@/lib/records';
import { apiHost } from '../apiHost';
import type { Path } from '../encoding';
import { fetchText } from '../fetchText';
import { ResponseError } from '../ResponseError';
import { inSession } from '../session';

interface Parts {
  headers?: Record<string, string>;
  body?: object;
  /** Needs no customer. */
  open?: boolean;
}

async function fetchJson(method: string, at: Path, { headers, body, open }: Parts): Promise<unknown> {
  const authorization = open ? undefined : `Bearer ${(await apiHost().getBrpAccess()).token}`;
  const { response, text } = await fetchText(config.brpBookingsConfig.brpApiUrl + at, {
    method,
    headers: {
      accept: 'application/json',
      ...(authorization && { authorization }),
      ...(body && { 'Content-Type': 'application/json' }),
      ...headers,
    },
    body: body && JSON.stringify(body),
  });
  const reply = parseJson(text);
  // A refusal has a code, whatever its status.
  if (!response.ok || (isRecord(reply) && reply.errorCode)) throw new ResponseError(response, reply);
  return reply;
}

/** The booking system's own interface, for terms, orders and payment. */
export const BrpRestClient = {
  /** Resolves to the reply, or to nothing when that is empty. Whatever is no success rejects. */
  request: (method: 'GET' | 'POST' | 'PUT' | 'DELETE', at: Path, parts: Parts = {}): Promise<unknown> =>
    inSession(fetchJson(method, at, parts)),
};
