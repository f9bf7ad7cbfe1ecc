import type { UnknownAction } from '@reduxjs/toolkit';
import { callApi } from '@/api/callApi';
import type { RequestDescriptor } from '@/api/request';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { showMessage } from '../alerts';
import type { SyncThunk, Thunk } from '../types';

export interface Submission {
  request: RequestDescriptor<unknown>;
  start: UnknownAction;
  end: UnknownAction;
  /** Sent in place of `end` after a failure. */
  failed?: UnknownAction;
  alert: TextKey;
  alertTitle?: TextKey;
  /** What follows a success. It is waited for when it returns a promise. */
  after?: SyncThunk<unknown>;
}

/** Saves or deletes between a start and an end action, tells the member of a failure, and the caller how it went. */
export const submit =
  ({ request, start, end, failed = end, alert, alertTitle = 'failed', after }: Submission): Thunk<boolean> =>
  async (dispatch, getState) => {
    dispatch(start);
    const { error } = await callApi(dispatch, request);
    if (error) showMessage(strings(alertTitle), strings(alert));
    dispatch(error ? failed : end);
    if (!error) await after?.(dispatch, getState);
    return !error;
  };
