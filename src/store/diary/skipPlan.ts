import type { Thunk } from '../types';
import { loadStoredEntry } from './entry/storedEntry';
import { updateNotations } from './updateNotations';

/** Skipping deletes. What another phone has performed since the plan was shown stays, and the diary shows it so. */
export const skipPlan =
  (id: number, remove: Thunk<boolean>): Thunk<boolean> =>
  async (dispatch) => {
    const stored = await dispatch(loadStoredEntry('workout', id));
    if (stored?.status !== 'performed') return dispatch(remove);
    dispatch(updateNotations());
    return true;
  };
