import { ActiveCoachProductService } from '@/api/coaching/ActiveCoachProductService';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { isGone } from '@/api/ResponseError';
import { strings } from '@/i18n/strings';
import { showConnectionError } from '../dialogs';
import type { Thunk } from '../types';
import { load } from '../work';
import { ACTIVE_PROGRAM_GONE, ACTIVE_PROGRAM_LOADED, RESET_NEW_MESSAGES_FOR_COACH_PRODUCT } from './reducer';

/**
 * The program as it stands today. After a failure, which the member is told unless the screen says so itself, the one
 * that is held stays, unless the member no longer has it.
 */
export const loadActiveCoachProduct =
  (id: number | string, quietly = false): Thunk<ActiveProgramRecord | undefined> =>
  (dispatch) =>
    dispatch(
      load({
        request: ActiveCoachProductService.getActiveCoachProduct(id, false),
        // Filed under the id that the screen asked for.
        loaded: (program) => ACTIVE_PROGRAM_LOADED({ program: { ...program, id: Number(id) } }),
        tell(failure) {
          if (isGone(failure)) dispatch(ACTIVE_PROGRAM_GONE({ id }));
          if (!quietly) showConnectionError(strings('home.errors.load_active_product'));
        },
      }),
    );

export const resetNewMessagesForActiveCoachProduct = (id: number | string) =>
  RESET_NEW_MESSAGES_FOR_COACH_PRODUCT({ id });
