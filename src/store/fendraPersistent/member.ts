import { callApi } from '@/api/callApi';
import { type CheckInStatus, FendraMemberService } from '@/api/fendra/FendraMemberService';
import { withoutState } from '../home/kinds';
import type { Thunk } from '../types';

/** The token that signs the member in to the chain's member pages. Rejects after a failure. */
export const getSSOToken_nostate = (): Thunk<string> => async (dispatch) =>
  (await dispatch(withoutState(FendraMemberService.getSSOToken())))?.sso_token ?? '';

/** A failure reads as not checked in. */
export const getFendraCheckedInStatus_nostate = (): Thunk<CheckInStatus> => async (dispatch) => {
  const { error, payload } = await callApi(dispatch, FendraMemberService.getCheckedInStatus());
  return error ? {} : payload;
};
