import { callApi } from '@/api/callApi';
import { type CheckInStatus, FendraMemberService } from '@/api/gym/FendraMemberService';
import type { Thunk } from '../types';
import { load } from '../work';

/** The token that signs the member in to the chain's member pages. Empty if they have none, and nothing after a failure. */
export const getSSOToken_nostate = (): Thunk<string | undefined> => async (dispatch) =>
  (await dispatch(load({ request: FendraMemberService.getSSOToken() })))?.sso_token;

/** Nothing after a failure. */
export const getFendraCheckedInStatus_nostate = (): Thunk<CheckInStatus | undefined> => async (dispatch) => {
  const { error, payload } = await callApi(dispatch, FendraMemberService.getCheckedInStatus());
  return error ? undefined : payload;
};
