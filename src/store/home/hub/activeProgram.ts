import { ActiveCoachProductService } from '@/api/coaching/ActiveCoachProductService';
import { tellDisconnected } from '../../alerts';
import { load } from '../../work';
import { ACTIVE_PROGRAM_LOADED, RESET_NEW_MESSAGES_FOR_COACH_PRODUCT } from './reducer';

/** The program as it stands today. After a failure, which the member is told, the one that is held stays. */
export const loadActiveCoachProduct = (id: number | string) =>
  load({
    request: ActiveCoachProductService.getActiveCoachProduct(id, false),
    // Filed under the id that the screen asked for.
    loaded: (program) => ACTIVE_PROGRAM_LOADED({ program: { ...program, id: Number(id) } }),
    tell: tellDisconnected('home.errors.load_active_product'),
  });

export const resetNewMessagesForActiveCoachProduct = (id: number | string) =>
  RESET_NEW_MESSAGES_FOR_COACH_PRODUCT({ id });
