import type { ActivityKind, ActivityType } from '@/api/diary/catalogueRecords';
import { LogActivityService } from '@/api/diary/LogActivityService';
import { appEvents } from '@/lib/appEvents';
import type { Thunk } from '../types';
import { flaggedRequest } from './flagged';
import { withRetryOffer } from './saving';

/** Creates an activity type of the member's own. The callback gets it at once; the catalogue, at its next load. */
export const saveActivity =
  (
    name: string,
    type: ActivityKind,
    burnLevel: number,
    iconId: number,
    callback?: (activity: ActivityType) => void,
  ): Thunk<true | undefined> =>
  async (dispatch) => {
    const request = LogActivityService.saveActivity(name, type, burnLevel, iconId);
    const reply = await dispatch(withRetryOffer(flaggedRequest('savingActivityType', request)));
    if (!reply) return undefined;
    callback?.({ id: reply.result.id, icon_id: iconId, type, name });
    appEvents.emit('activityLogged');
    return true;
  };
