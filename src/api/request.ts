import { isRecord } from '@/lib/records';
import { apiConfig } from './apiConfig';
import { encodeForm, type Fields, type Path } from './encoding';
import type { TimeLimit } from './fetchText';
import type { Shape } from './shape';

type Method = 'get' | 'post' | 'delete';

export interface RequestDescriptor<Body = unknown> {
  type: string;
  meta: {
    /** Marks a call made before sign-in, which carries the edition's client credentials. */
    unauthorized?: boolean;
    request: {
      url: string;
      params?: Fields;
      options: {
        method: Method;
        headers: Record<string, string>;
        body?: string;
        multipart?: Fields;
        limit?: TimeLimit;
      };
    };
    shape: Shape;
    /** Never set: it carries the type of the reply to `callApi`. */
    reply?: Body;
  };
}

export type Outcome<Body = unknown> = { error: false; payload: Body } | { error: true; payload: Error };

export type RequestResult<Body = unknown> = Pick<RequestDescriptor<Body>, 'type' | 'meta'> & Outcome<Body>;

interface RequestParts {
  /** The query string, for every method. */
  params?: Fields;
  form?: Fields;
  multipart?: Fields;
  headers?: Record<string, string>;
  unauthorized?: boolean;
  shape?: Shape;
  /** "upload" wherever pictures travel, which takes its time. */
  limit?: TimeLimit;
}

/** A request whose whole reply is the data, with no `result` around it. */
export function bareRequest<Body>(type: string, method: Method, at: Path, parts: RequestParts = {}) {
  const { params, form, multipart, unauthorized, shape = 'present', limit } = parts;
  const headers = { ...(form && { 'Content-Type': 'application/x-www-form-urlencoded' }), ...parts.headers };
  const options = { method, headers, body: (form && encodeForm(form)) || undefined, multipart, limit };
  const descriptor: RequestDescriptor<Body> = {
    type,
    meta: { unauthorized, shape, request: { url: apiConfig.api.baseUrl + at, params, options } },
  };
  return descriptor;
}

/** A request whose `result` is read. `shape` describes that result, and defaults to a record. */
export const request = <Result>(type: string, method: Method, at: Path, parts: RequestParts = {}) =>
  bareRequest<{ result: Result }>(type, method, at, { ...parts, shape: { result: parts.shape ?? 'record' } });

/** A request that has worked when it is not refused. Its reply may be any record, and needs no `result`. */
export const command = <Result = unknown>(
  type: string,
  method: Method,
  at: Path,
  parts?: Omit<RequestParts, 'shape'>,
) => bareRequest<{ result?: Result }>(type, method, at, { ...parts, shape: 'record' });

export const isRequestDescriptor = (action: unknown): action is RequestDescriptor =>
  isRecord(action) && isRecord(action.meta) && isRecord(action.meta.request);

/** A result that shows that the service still knows who is signed in. */
export const isAccepted = (action: unknown): action is RequestResult =>
  isRequestDescriptor(action) && !action.meta.unauthorized && 'error' in action && !action.error;
