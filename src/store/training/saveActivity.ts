import type { ActivityKind, ActivityType } from '@/api/diary/catalogueRecords';
import { LogActivityService } from '@/api/diary/LogActivityService';
import { appEvents } from '@/lib/appEvents';
import { offeringRetry } from '../sending';
import { save } from '../work';

/** Creates an activity type of the member's own. The callback gets it at once; the catalogue, at its next load. */
export const saveActivity = (
  name: string,
  type: ActivityKind,
  burnLevel: number,
  iconId: number,
  callback?: (activity: ActivityType) => void,
) => {
  const request = offeringRetry(LogActivityService.saveActivity(name, type, burnLevel, iconId));
  return save({
    request,
    saved({ id }) {
      callback?.({ id, icon_id: iconId, type, name });
      appEvents.emit('activityLogged');
      return undefined;
    },
    tell: null,
  });
};
