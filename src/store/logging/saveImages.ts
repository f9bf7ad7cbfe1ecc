import { LogActivityService } from '@/api/logging/LogActivityService';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import { pageOnTop } from '@/navigation/AppNavigation';
import { changeStored, newEntry } from '../once/newEntry';
import { offeringRetry, type Sendable } from '../sending';
import type { Thunk } from '../types';
import { save } from '../work';

const saveAndClose =
  (request: Sendable<{ result?: unknown }>): Thunk<boolean> =>
  (dispatch) => {
    const { close } = pageOnTop();
    const saved = () => {
      close();
      appEvents.emit('activityLogged');
      return undefined;
    };
    return dispatch(save({ request: offeringRetry(request), saved, tell: null }));
  };

/** Closes the editor after a success. Without pictures, a private entry is a plain diary post. */
export const saveImageNotation = (
  pictures: readonly string[],
  title: string,
  description: string,
  date: Day,
  isPrivate = false,
) =>
  saveAndClose(
    newEntry({
      type: 'image',
      fields: { date, title, description },
      save(id) {
        if (!id) return LogActivityService.saveImageNotation(pictures, title, description, date, isPrivate);
        // Other pictures may have been chosen since.
        return changeStored(id, 'image', ({ images = [] }) => {
          const before = images.map((image) => image.id);
          return LogActivityService.updateImageNotation(pictures, before, title, description, id, date);
        });
      },
    }),
  );

/** What is left out stays as it is stored. */
interface ImageChanges {
  id: number;
  date?: Day;
  title?: string;
  comment?: string;
  newImages?: readonly string[];
  deletedImages?: readonly number[];
}

export const updateImageNotation = ({ newImages = [], deletedImages = [], title, comment, id, date }: ImageChanges) =>
  saveAndClose(
    changeStored(id, 'image', (stored) =>
      LogActivityService.updateImageNotation(
        newImages,
        deletedImages,
        title ?? stored.title ?? '',
        comment ?? stored.description ?? '',
        id,
        date ?? stored.date,
      ),
    ),
  );
