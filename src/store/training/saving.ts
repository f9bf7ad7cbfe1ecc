import { callApi } from '@/api/callApi';
import { ResponseError } from '@/api/ResponseError';
import type { RequestDescriptor, RequestResult } from '@/api/request';
import { strings } from '@/i18n/strings';
import { confirm, showMessage } from '../alerts';
import type { Thunk } from '../types';

/** Our own text, with the service's explanation under it. */
export function withServerMessage(text: string, failure: Error): string {
  const message = failure instanceof ResponseError ? failure.serverError.error?.message : undefined;
  return `${text}\n\n${message ?? ''}`;
}

/** Tells of a failure, and ends with whether the member chose "retry". */
export const wantsRetry = (message: string) => confirm(strings('failed'), message, { yes: strings('retry') });

/**
 * Offers "retry" after each failure. It ends with the reply of the try that worked, or with nothing once the member
 * cancels, so a caller goes on after a successful retry just as after a first try.
 */
export const withRetryOffer =
  <Body>(
    attempt: Thunk<RequestResult<Body>>,
    explain: (failure: Error) => string = () => strings('connection_error'),
  ): Thunk<Body | undefined> =>
  async (dispatch) => {
    for (;;) {
      const { error, payload } = await dispatch(attempt);
      if (!error) return payload;
      if (!(await wantsRetry(explain(payload)))) return undefined;
    }
  };

/** One at a time, so that they keep their order. A picture that fails is reported, and the rest are still sent. */
export const uploadEach =
  (pictures: readonly string[], requestFor: (picture: string) => RequestDescriptor): Thunk =>
  async (dispatch) => {
    for (const picture of pictures) {
      const { error, payload } = await callApi(dispatch, requestFor(picture));
      if (error)
        showMessage(strings('failed'), withServerMessage(strings('log_activity.picture_upload_failed'), payload));
    }
  };
