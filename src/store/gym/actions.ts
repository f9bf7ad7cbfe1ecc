import { FendraService } from '@/api/gym/FendraService';
import type { Thunk } from '../types';
import { load, save } from '../work';
import { SURVEY_RESULT } from './attributes';
import { FENDRA_RESET_PERSONAL_PREFERENCES, FENDRA_SET_PERSONAL_PREFERENCES, FENDRA_USER_LOADED } from './reducer';

/** A failed load keeps the record that is held. */
export const loadFendraUser = () => load({ request: FendraService.getUser(), loaded: FENDRA_USER_LOADED });

/** One of the attributes that the chain keeps on the member; the empty text when it has none. Nothing after a failure. */
export const getAttribute_nostate =
  (name: string): Thunk<string | undefined> =>
  async (dispatch) => {
    const attribute = await dispatch(load({ request: FendraService.getAttribute(name) }));
    return attribute && (attribute.attribute_value ?? '');
  };

/** Telling the member of a failure is up to the caller. */
export const postAttribute = (name: string, value: string) =>
  save({
    request: FendraService.setAttribute(name, value),
    saved: () => (name === SURVEY_RESULT ? FENDRA_RESET_PERSONAL_PREFERENCES() : undefined),
    tell: null,
  });

export const setPersonalPreferences = (index: number, question: string, answer = -1) =>
  FENDRA_SET_PERSONAL_PREFERENCES({ index, question, answer });
