import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { isBusy } from '../busy';
import { confirm } from '../dialogs';
import type { RootState, Thunk } from '../types';
import { clearCurrentWorkout } from './currentWorkout';
import { savingDraft } from './saving';
import type { CurrentWorkout } from './state';
import { isDraftStored } from './storedDraft';

/**
 * The new workout that the activity picker offers under "Keep editing". One that is on its way is not offered; should its
 * save fail, it is there the next time.
 */
export function waitingDraft(state: RootState): CurrentWorkout | null {
  const { currentWorkout, draftNumber } = state.training;
  const isNew = !currentWorkout?.id && ['performed', 'planned'].includes(currentWorkout?.status ?? '');
  return isNew && !isBusy(state, savingDraft(draftNumber)) && !isDraftStored(state) ? currentWorkout : null;
}

/** Comes before another workout is begun or edited. False when the member would rather keep the one that waits. */
export const makeRoom = (): Thunk<boolean> => async (dispatch, getState) => {
  const draft = waitingDraft(getState());
  if (draft) {
    const name = joinTexts([shownName(draft.title || draft.activity), dateText(draft.date, 'DD MMM')]);
    if (!(await confirm(strings('logging.discard_workout'), name, { no: strings('no') }))) return false;
  }
  dispatch(clearCurrentWorkout());
  return true;
};
