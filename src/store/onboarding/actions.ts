import { callApi } from '@/api/callApi';
import { type DayOrMoment, type EntryId, StepsService, WeightService } from '@/api/diary/noteServices';
import { OnboardingService } from '@/api/onboarding/OnboardingService';
import type { FiltrationSetup } from '@/api/onboarding/records';
import type { PreferenceValues } from '@/api/user/records';
import { toPreferenceList, UserService } from '@/api/user/UserService';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { showFailure, showMessage } from '../alerts';
import { withoutState } from '../home/kinds';
import { loadUser } from '../home/user/actions';
import type { FormHandle, Thunk } from '../types';
import {
  FILTRATIONS_LOADED,
  FILTRATIONS_LOADING,
  FILTRATIONS_LOADING_FAILED,
  FILTRATIONS_POST_FAILED,
  FILTRATIONS_POSTED,
  ONBOARDING_WEIGHT_SAVED,
  SET_TOTAL_STEPS,
  SET_USER_INPUT,
  UPDATE_PREFERENCES_FAILED,
  UPDATE_PREFERENCES_LOADED,
  UPDATE_PREFERENCES_LOADING,
  type UserInput,
} from './reducer';

export const setTotalSteps = (count: number) => SET_TOTAL_STEPS(count);

export const setUserInput = <Scene extends keyof UserInput>(scene: Scene, answer: UserInput[Scene]) =>
  SET_USER_INPUT({ [scene]: answer });

export const getFiltrations = (): Thunk<boolean> => async (dispatch) => {
  dispatch(FILTRATIONS_LOADING());
  const { error, payload } = await callApi(dispatch, OnboardingService.loadFiltrations());
  if (error) showFailure();
  dispatch(error ? FILTRATIONS_LOADING_FAILED() : FILTRATIONS_LOADED(payload.result));
  return !error;
};

export const postFiltrations =
  (setup: FiltrationSetup): Thunk<boolean> =>
  async (dispatch) => {
    dispatch(FILTRATIONS_LOADING());
    const { error } = await callApi(dispatch, OnboardingService.postFiltrations(setup));
    if (error) showFailure();
    dispatch(error ? FILTRATIONS_POST_FAILED() : FILTRATIONS_POSTED());
    return !error;
  };

const saveFirstWeight =
  (value: number): Thunk<boolean> =>
  async (dispatch, getState) => {
    const saved = getState().onboarding.savedWeight;
    if (!value || value === saved?.value) return true;
    const { error, payload } = await callApi(dispatch, WeightService.save(value, today(), saved?.id));
    if (!error) dispatch(ONBOARDING_WEIGHT_SAVED({ id: payload.result?.id, value }));
    return !error;
  };

/** Saves the personal data. A `weight`, in kilograms, becomes today's entry in the diary. True when all went through. */
export const updateUserPreferences =
  ({ weight, ...preferences }: PreferenceValues, form?: FormHandle): Thunk<boolean> =>
  async (dispatch) => {
    form?.setSubmitting(true);
    dispatch(UPDATE_PREFERENCES_LOADING());
    const { error } = await callApi(dispatch, UserService.updateUserPreferences(toPreferenceList(preferences)));
    const weightSaved = await dispatch(saveFirstWeight(Number.parseFloat(String(weight).replace(',', '.'))));
    const saved = !error && weightSaved;
    if (!saved) showMessage(strings('failed'), strings('userData.preferences_failed'));
    dispatch(saved ? UPDATE_PREFERENCES_LOADED() : UPDATE_PREFERENCES_FAILED());
    await dispatch(loadUser());
    form?.setSubmitting(false);
    if (saved) {
      form?.resetForm();
      form?.setStatus('ok');
    }
    return saved;
  };

interface EntryInput {
  date: DayOrMoment;
  id?: EntryId;
  description?: string;
}

export const getSteps_noState = (id: number | string) => withoutState(StepsService.loadSteps(id));

export const saveSteps_noState = ({ steps, date, id, description }: EntryInput & { steps: number | string }) =>
  withoutState(StepsService.save(steps, date, id, description));

export const getWeight_noState = (id: number | string) => withoutState(WeightService.loadWeight(id));

export const saveWeight_noState = ({ weight, date, id, description }: EntryInput & { weight: number | string }) =>
  withoutState(WeightService.save(weight, date, id, description));
