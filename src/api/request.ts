import { isRecord } from '@/lib/records';
import { apiConfig } from './apiConfig';
import { encodeForm, type Fields, type Path } from './encoding';

type Method = 'get' | 'post' | 'delete';

/** What a reply must hold before anyone reads it. A reply that falls short counts as a failed request. */
export type Shape = 'list' | 'record' | 'text' | 'present' | { readonly [member: string]: Shape };

export interface RequestDescriptor<Body = unknown> {
  type: string;
  meta: {
    /** Marks a call made before sign-in, which carries the edition's client credentials. */
    unauthorized?: boolean;
    request: {
      url: string;
      params?: Fields;
      options: { method: Method; headers: Record<string, string>; body?: string; multipart?: Fields };
    };
    shape: Shape;
    /** Never set: it carries the type of the reply to `callApi`. */
    reply?: Body;
  };
}

export type RequestResult<Body = unknown> = Pick<RequestDescriptor<Body>, 'type' | 'meta'> &
  ({ error: false; payload: Body } | { error: true; payload: Error });

interface RequestParts {
  /** The query string, for every method. */
  params?: Fields;
  form?: Fields;
  multipart?: Fields;
  headers?: Record<string, string>;
  unauthorized?: boolean;
  shape?: Shape;
}

/** A request whose whole reply is the data, with no `result` around it. */
export function bareRequest<Body>(type: string, method: Method, at: Path, parts: RequestParts = {}) {
  const { params, form, multipart, unauthorized, shape = 'present' } = parts;
  const headers = { ...(form && { 'Content-Type': 'application/x-www-form-urlencoded' }), ...parts.headers };
  const options = { method, headers, body: (form && encodeForm(form)) || undefined, multipart };
  const descriptor: RequestDescriptor<Body> = {
    type,
    meta: { unauthorized, shape, request: { url: apiConfig.api.baseUrl + at, params, options } },
  };
  return descriptor;
}

/** A request whose `result` is read. `shape` describes that result, and defaults to a record. */
export const request = <Result>(type: string, method: Method, at: Path, parts: RequestParts = {}) =>
  bareRequest<{ result: Result }>(type, method, at, { ...parts, shape: { result: parts.shape ?? 'record' } });

/** A request that has worked when it is not refused, whatever the reply holds. */
export const command = <Result = unknown>(
  type: string,
  method: Method,
  at: Path,
  parts?: Omit<RequestParts, 'shape'>,
) => bareRequest<{ result?: Result }>(type, method, at, { ...parts, shape: 'record' });

export function hasShape(value: unknown, shape: Shape): boolean {
  if (shape === 'list') return Array.isArray(value);
  if (shape === 'record') return isRecord(value);
  if (shape === 'text') return typeof value === 'string' && value !== '';
  if (shape === 'present') return value != null;
  return isRecord(value) && Object.entries(shape).every(([member, inner]) => hasShape(value[member], inner));
}

export const isRequestDescriptor = (action: unknown): action is RequestDescriptor =>
  hasShape(action, { meta: { request: 'record' } });
