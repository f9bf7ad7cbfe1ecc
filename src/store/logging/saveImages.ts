import { callApi } from '@/api/callApi';
import { GetNotationService } from '@/api/diary/notationServices';
import type { ImageData } from '@/api/diary/records';
import { LogActivityService } from '@/api/logging/LogActivityService';
import type { Outcome } from '@/api/request';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import { pageOnTop } from '@/navigation/AppNavigation';
import { formOnTop } from '../once/forms';
import { changeStored, newEntry } from '../once/newEntry';
import { idsOf, printOf, trying } from '../once/traces';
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

/** Changes an entry. Pictures that an earlier try from this form has added, though its answer was lost, are not sent again. */
export function updateImageNotation({ newImages = [], deletedImages = [], title, comment, id, date }: ImageChanges) {
  const change: Thunk<Outcome<{ result?: unknown }>> = (dispatch) =>
    dispatch(
      trying(key, async (first, send) => {
        const look = await callApi(dispatch, GetNotationService.load(id, 'image'));
        if (look.error) return look;
        const stored = look.payload.result as ImageData;
        const before = idsOf(stored.images ?? []);
        const sent = first?.typed ? first.typed.split('\n') : [];
        const hasArrived = before.filter((one) => !first?.before?.includes(one)).length === sent.length;
        const done = [first?.fields.done, hasArrived && first?.typed].filter(Boolean).join('\n');
        const pictures = newImages.filter((picture) => !done.split('\n').includes(printOf(picture)));
        // With the id, what has arrived is still known after a refusal.
        return send(
          { id, fields: { done }, before, typed: pictures.map(printOf).join('\n') },
          LogActivityService.updateImageNotation(
            pictures,
            deletedImages,
            title ?? stored.title ?? '',
            comment ?? stored.description ?? '',
            id,
            date ?? stored.date,
          ),
        );
      }),
    );
  const key = `${formOnTop().name} pictures ${id}`;
  return saveAndClose(change);
}
