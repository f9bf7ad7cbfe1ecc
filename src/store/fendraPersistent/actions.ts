import { callApi } from '@/api/callApi';
import { FendraService } from '@/api/fendra/FendraService';
import type { Thunk } from '../types';
import { FENDRA_USER_LOADED } from './reducer';

/** A failed load keeps the record that is held. */
export const loadFendraUser = (): Thunk => async (dispatch) => {
  const { error, payload } = await callApi(dispatch, FendraService.getUser());
  if (!error) dispatch(FENDRA_USER_LOADED(payload.result));
};
