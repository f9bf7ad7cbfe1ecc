import type { ActivityKind, ActivityType } from '@/api/logging/catalogueRecords';
import { LogActivityService } from '@/api/logging/LogActivityService';
import type { Outcome } from '@/api/request';
import { appEvents } from '@/lib/appEvents';
import { screenOnTop } from '@/navigation/AppNavigation';
import { sendOnce } from '../once/sendOnce';
import { offeringRetry } from '../sending';
import type { Thunk } from '../types';
import { save } from '../work';

function newType(
  name: string,
  type: ActivityKind,
  burnLevel: number,
  iconId: number,
): Thunk<Outcome<{ result: { id: number } }>> {
  // A type can't be renamed, so another name makes another type.
  const key = `${screenOnTop()} activity type ${type} ${name}`;
  return (dispatch, getState) =>
    dispatch(
      sendOnce({
        key,
        trace: {
          fields: { name, type },
          known: getState().training.activityTypes.alphabetical.flatMap(({ id }) => id ?? []),
        },
        look: LogActivityService.getActivities(),
        read: ({ activities }) => activities,
        save: (id) => (id ? { result: { id } } : LogActivityService.saveActivity(name, type, burnLevel, iconId)),
      }),
    );
}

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
