/*
 * Saves picture entries of the diary, new or changed, and closes their editor afterwards. Both
 * exports only build a request; saveAndClose sends it under the savingImageNotation flag, offers a
 * retry after each failure, and on success closes the screen and announces the logged activity.
 */
import { LogActivityService } from '@/api/diary/LogActivityService';
import type { RequestDescriptor } from '@/api/request';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import { closerOfScreenOnTop } from '@/navigation/AppNavigation';
import type { Thunk } from '../types';
import { flaggedRequest } from './flagged';
import { withRetryOffer } from './saving';

const saveAndClose =
  (request: RequestDescriptor): Thunk<true | undefined> =>
  async (dispatch) => {
    // Taken before the request, since another screen may be on top by the time the reply or a
    // retry is through.
    const close = closerOfScreenOnTop();
    // Nothing comes back once the member declines a retry. The editor then stays open.
    if (!(await dispatch(withRetryOffer(flaggedRequest('savingImageNotation', request))))) return undefined;
    close();
    appEvents.emit('activityLogged');
    return true;
  };

/** Closes the editor after a success. Without pictures, a private entry is a plain diary post. */
export const saveImageNotation = (
  pictures: readonly string[],
  title: string,
  description: string,
  date: Day,
  isPrivate = false,
) => saveAndClose(LogActivityService.saveImageNotation(pictures, title, description, date, isPrivate));

interface ImageChanges {
  id: number;
  date: Day;
  title?: string;
  comment?: string;
  newImages?: readonly string[];
  deletedImages?: readonly number[];
}

export const updateImageNotation = ({
  newImages = [],
  deletedImages = [],
  title = '',
  comment = '',
  id,
  date,
}: ImageChanges) =>
  saveAndClose(LogActivityService.updateImageNotation(newImages, deletedImages, title, comment, id, date));
