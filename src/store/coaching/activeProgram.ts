import { ActiveCoachProductService } from '@/api/coaching/ActiveCoachProductService';
import { strings } from '@/i18n/strings';
import { showConnectionError } from '../dialogs';
import type { Thunk } from '../types';
import { loadOne } from '../work';
import { ACTIVE_PROGRAM_GONE, ACTIVE_PROGRAM_LOADED, RESET_NEW_MESSAGES_FOR_COACH_PRODUCT } from './reducer';

/** Told once, though both a load and the page that it closes may say so. */
export const tellProgramFailed = () => showConnectionError(strings('home.errors.load_active_product'));

/**
 * The program as it stands today. After a failure, which the member is told unless the screen says so itself, the one
 * that is held stays. Resolves to null, and holds none, once the member no longer has it.
 */
export const loadActiveCoachProduct = (id: number | string, quietly = false) =>
  loadOne({
    request: ActiveCoachProductService.getActiveCoachProduct(id, false),
    // Filed under the id that the screen asked for.
    loaded: (program) => ACTIVE_PROGRAM_LOADED({ program: { ...program, id: Number(id) } }),
    gone: () => ACTIVE_PROGRAM_GONE({ id }),
    tell: quietly ? undefined : tellProgramFailed,
  });

/** At a return nothing is told of a lost connection, but a page that closes says why. */
export const lookAtProgram =
  (id: number | string): Thunk =>
  async (dispatch) => {
    if ((await dispatch(loadActiveCoachProduct(id, true))) === null) tellProgramFailed();
  };

export const resetNewMessagesForActiveCoachProduct = (id: number | string) =>
  RESET_NEW_MESSAGES_FOR_COACH_PRODUCT({ id });
