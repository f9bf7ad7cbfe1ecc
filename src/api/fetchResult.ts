import { config } from '@/config/config';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { currentLocale } from '@/i18n/strings';
import { isRecord, parseJson } from '@/lib/records';
import { onAppReturn } from '@/platform/appReturn';
import { onReconnected } from '@/platform/network';
import { apiHost } from './apiHost';
import { encodeQuery, type Fields, fieldTexts } from './encoding';
import { fetchText, type TextReply } from './fetchText';
import { ResponseError, UnreadableReply } from './ResponseError';
import type { RequestDescriptor, RequestResult } from './request';
import { inSession, onSessionEnd } from './session';
import { readShape } from './shape';

type Options = RequestDescriptor['meta']['request']['options'];

interface Trip {
  reply: Promise<TextReply>;
  /** It set out before something was saved or deleted, and may not show the change. */
  isOutdated: boolean;
}

/** Reads only: the same message sent twice is two messages. */
const inFlight = new Map<string, Trip>();

/** The next request goes out by itself, even if an identical one still hangs. */
export const forgetRequestsInFlight = (): void => inFlight.clear();

onSessionEnd(forgetRequestsInFlight);

function addressOf({ meta }: RequestDescriptor): string {
  const query = encodeQuery({
    ...meta.request.params,
    culture: currentLocale(),
    ...(meta.unauthorized && { client_id: config.apiKey, client_secret: config.apiSecret }),
    ...(isWL(FENDRA) && apiHost().usesStagingApi() && { staging: true }),
  });
  return `${meta.request.url}?${query}`;
}

function formData(fields: Fields): FormData {
  const data = new FormData();
  for (const [name, text] of fieldTexts(fields)) data.append(name, text);
  return data;
}

const fetchReply = (url: string, { method, headers, body, multipart, limit }: Options) =>
  fetchText(url, { method: method.toUpperCase(), headers, body: multipart ? formData(multipart) : body }, limit);

let returns = 0;
const countReturn = () => {
  returns += 1;
};
onAppReturn(countReturn);
onReconnected(countReturn);

/** Leaving the app, or the network, cuts off what is under way. That tells only after the return, which it must not miss. */
async function read(url: string, options: Options): Promise<TextReply> {
  const before = returns;
  try {
    return await inSession(fetchReply(url, options));
  } catch (failure) {
    if (before === returns) throw failure;
    return fetchReply(url, options);
  }
}

/** Identical reads in flight share one trip. An outdated one is followed instead, so that the newer reply is the last. */
function joinedReply(url: string, options: Options): Promise<TextReply> {
  if (options.method !== 'get') {
    return fetchReply(url, options).finally(() => {
      for (const trip of inFlight.values()) trip.isOutdated = true;
    });
  }
  const start = () => read(url, options);
  const key = JSON.stringify([url, options]);
  const running = inFlight.get(key);
  if (running && !running.isOutdated) return running.reply;

  const reply = (running ? inSession(running.reply).then(start, start) : start()).finally(() => {
    if (inFlight.get(key)?.reply === reply) inFlight.delete(key);
  });
  inFlight.set(key, { reply, isOutdated: false });
  return reply;
}

async function bodyOf<Body>(descriptor: RequestDescriptor<Body>, accessToken: string | null): Promise<Body> {
  const { options } = descriptor.meta.request;
  const headers = { ...options.headers, ...(accessToken && { Authorization: `Bearer ${accessToken}` }) };
  const { response, text } = await joinedReply(addressOf(descriptor), { ...options, headers });
  const body = response.status === 204 ? {} : parseJson(text);
  if (!response.ok || (isRecord(body) && body.status === 'error')) throw new ResponseError(response, body);
  const readable = readShape(body, descriptor.meta.shape);
  if (readable === undefined) throw new UnreadableReply(`The reply to ${descriptor.type} cannot be read`);
  return readable as Body;
}

/** Runs one request. It never rejects: every kind of failure comes back as a result with `error` set. */
export function fetchResult<Body>(descriptor: RequestDescriptor<Body>, accessToken: string | null) {
  const { type, meta } = descriptor;
  return inSession<RequestResult<Body>>(
    bodyOf(descriptor, accessToken).then(
      (payload) => ({ type, meta, payload, error: false }),
      (failure: Error) => ({ type, meta, payload: failure, error: true }),
    ),
  );
}
