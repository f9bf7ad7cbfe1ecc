import { isRecord } from '@/lib/records';
import { textOf } from '@/lib/text';

export interface ServerError {
  error?: { code?: number; message?: string };
  code?: number;
}

/** A reply that was no success. It names no address, since addresses carry secrets. */
export class ResponseError extends Error {
  override readonly name = 'ResponseError';
  readonly status: number;
  readonly statusText: string;
  readonly serverError: ServerError;

  constructor({ status, statusText }: Pick<Response, 'status' | 'statusText'>, body: unknown, message?: string) {
    super(message ?? `${status} ${statusText}`);
    this.status = status;
    this.statusText = statusText;
    this.serverError = isRecord(body) ? body : {};
  }
}

/** A reply that does not hold what was asked for. */
export class UnreadableReply extends Error {}

/**
 * Whether there was an answer at all, and not a dead line or half a minute of silence. A 401 is left only when the line
 * died as the token was renewed.
 */
export const hasAnswered = (failure: Error): boolean =>
  failure instanceof ResponseError ? failure.status !== 401 : failure instanceof UnreadableReply;

/** The service's own number for a refusal, which a few requests give at the top of the body. */
export function codeIn({ error, code }: ServerError): number | undefined {
  const sent = error?.code ?? code;
  return sent == null ? undefined : Number(sent);
}

/** Undefined when the request failed in another way. */
export const errorCodeOf = (failure: Error): number | undefined =>
  failure instanceof ResponseError ? codeIn(failure.serverError) : undefined;

/** What the service itself says of a refusal. */
export const serverMessageOf = (failure: Error): string =>
  failure instanceof ResponseError ? textOf(failure.serverError.error?.message) : '';

const OBJECT_NOT_FOUND = 14;

/** Whether the service no longer has what was asked for. Parts of it say so with the status alone, and a code of their own. */
export const isGone = (failure: Error): boolean =>
  errorCodeOf(failure) === OBJECT_NOT_FOUND ||
  (failure instanceof ResponseError && failure.status === 404 && errorCodeOf(failure) !== undefined);

/** As a service says it. */
export const GONE = new ResponseError({ status: 404, statusText: 'Not Found' }, { code: OBJECT_NOT_FOUND });
