import { callApi } from '@/api/callApi';
import { FendraService } from '@/api/fendra/FendraService';
import type { Thunk } from '../types';
import { FENDRA_RESET_PERSONAL_PREFERENCES, FENDRA_SET_PERSONAL_PREFERENCES, FENDRA_USER_LOADED } from './reducer';

/** A failed load keeps the record that is held. */
export const loadFendraUser = (): Thunk => async (dispatch) => {
  const { error, payload } = await callApi(dispatch, FendraService.getUser());
  if (!error) dispatch(FENDRA_USER_LOADED(payload.result));
};

/** One of the attributes that the chain keeps on the member; the empty text when it has none. Rejects on failure. */
export const getAttribute_nostate =
  (name: string): Thunk<string> =>
  async (dispatch) => {
    const { error, payload } = await callApi(dispatch, FendraService.getAttribute(name));
    if (error) throw new Error();
    return payload.result.attribute_value ?? '';
  };

/** Telling the member of a failure is up to the caller. */
export const postAttribute =
  (name: string, value: string): Thunk<boolean> =>
  async (dispatch) => {
    const { error } = await callApi(dispatch, FendraService.setAttribute(name, value));
    if (!error) dispatch(FENDRA_RESET_PERSONAL_PREFERENCES());
    return !error;
  };

export const setPersonalPreferences = (index: number, question: string, answer = -1) =>
  FENDRA_SET_PERSONAL_PREFERENCES({ index, question, answer });
