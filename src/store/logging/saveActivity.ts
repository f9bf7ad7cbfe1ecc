import type { ActivityKind, ActivityType } from '@/api/logging/catalogueRecords';
import { LogActivityService } from '@/api/logging/LogActivityService';
import { appEvents } from '@/lib/appEvents';
import { screenOnTop } from '@/navigation/AppNavigation';
import { sendOnce } from '../once/sendOnce';
import { answered, offeringRetry } from '../sending';
import { save } from '../work';

const newType = (name: string, type: ActivityKind, burnLevel: number, iconId: number) =>
  sendOnce<{ result: { id: number } }, { activities: ActivityType[] }, { name: string; type: ActivityKind }>({
    // It can't be renamed, so another name makes another type.
    key: `${screenOnTop()} activity type ${type} ${name}`,
    fields: { name, type },
    look: LogActivityService.getActivities,
    read: ({ activities }) => activities,
    save: (id) => (id ? answered({ result: { id } }) : LogActivityService.saveActivity(name, type, burnLevel, iconId)),
  });

/** Creates an activity type of the member's own. The callback gets it at once; the catalogue, at its next load. */
export const saveActivity = (
  name: string,
  type: ActivityKind,
  burnLevel: number,
  iconId: number,
  callback?: (activity: ActivityType) => void,
) => {
  const request = offeringRetry(newType(name, type, burnLevel, iconId));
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
