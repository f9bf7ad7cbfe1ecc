import { WeightService } from '@/api/diary/noteServices';
import { OnboardingService } from '@/api/onboarding/OnboardingService';
import type { FiltrationSetup } from '@/api/onboarding/records';
import type { PreferenceValues } from '@/api/user/records';
import { toPreferenceList, UserService } from '@/api/user/UserService';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { showFailure, showMessage } from '../dialogs';
import { newEntry } from '../once/newEntry';
import type { Thunk } from '../types';
import { loadUser } from '../user/actions';
import { load, save } from '../work';
import {
  FILTRATIONS_LOADED,
  ONBOARDING_WEIGHT_SAVED,
  SET_TOTAL_STEPS,
  SET_USER_INPUT,
  type UserInput,
} from './reducer';

export const setTotalSteps = (count: number) => SET_TOTAL_STEPS(count);

export const setUserInput = <Scene extends keyof UserInput>(scene: Scene, answer: UserInput[Scene]) =>
  SET_USER_INPUT({ [scene]: answer });

export const getFiltrations = () =>
  load({ request: OnboardingService.loadFiltrations(), loaded: FILTRATIONS_LOADED, tell: showFailure });

export const postFiltrations = (setup: FiltrationSetup) => save({ request: OnboardingService.postFiltrations(setup) });

const saveFirstWeight =
  (value: number): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { onboarding, home } = getState();
    const date = today();
    // After a restart, only the diary's own is known.
    const held = [onboarding.savedWeight, home.latestWeight].find((weight) => weight?.date === date);
    if (!value || value === held?.value) return true;
    const request = (id?: number) => WeightService.save(value, date, id);
    return dispatch(
      save({
        request: held?.id ? request(held.id) : newEntry({ type: 'weight', fields: { date, value }, save: request }),
        saved: (weight) => ONBOARDING_WEIGHT_SAVED({ id: weight?.id ?? held?.id, date, value }),
        tell: null,
      }),
    );
  };

/** Saves the personal data. A `weight`, in kilograms, becomes today's entry in the diary. True when all went through. */
export const updateUserPreferences =
  ({ weight, ...preferences }: PreferenceValues): Thunk<boolean> =>
  async (dispatch) => {
    const request = UserService.updateUserPreferences(toPreferenceList(preferences));
    // Together, so that both have failed after half a minute on a dead line.
    const [updated, weightSaved] = await Promise.all([
      dispatch(save({ request, tell: null })),
      dispatch(saveFirstWeight(Number.parseFloat(String(weight).replace(',', '.')))),
    ]);
    const saved = updated && weightSaved;
    if (!saved) showMessage(strings('failed'), strings('userData.preferences_failed'));
    // The form takes over what this brings, and would drop a weight that hasn't got through.
    if (saved) await dispatch(loadUser());
    return saved;
  };
