import { nanoid } from '@reduxjs/toolkit';
import { serverMessageOf } from '@/api/ResponseError';
import type { RequestDescriptor } from '@/api/request';
import { strings } from '@/i18n/strings';
import { busyFlag } from '../busy';
import { sendOnce } from '../once/sendOnce';
import type { Listed } from '../once/traces';
import { answered, offeringRetry } from '../sending';
import type { Thunk } from '../types';
import { save, whileBusy } from '../work';

/** While something is planned. */
export const savingWorkout = busyFlag('savingWorkout');
/** While this current workout is saved. The next one may be begun meanwhile. */
export const savingDraft = (draftNumber: number) => busyFlag(`savingDraft ${draftNumber}`);
/** Names it to `store/once`, which may have to recognise it after a restart. */
export const draftKey = (draftNumber: number) => `draft ${draftNumber}`;
export const uploadingPicture = busyFlag('uploadingPicture');

/** Our own text, with the service's explanation under it. */
export const withServerMessage = (text: string, failure: Error): string => `${text}\n\n${serverMessageOf(failure)}`;

const explain = (failure: Error) => withServerMessage(strings('log_activity.picture_upload_failed'), failure);

/**
 * One at a time, so that they keep their order. A picture that fails is offered again, and the rest are sent in any case.
 * `look` loads what they belong to, which tells whether one has arrived without an answer.
 */
export const uploadEach = (
  pictures: readonly string[],
  look: RequestDescriptor<{ result: { images?: Listed[] } }>,
  requestFor: (picture: string) => RequestDescriptor<{ result?: unknown }>,
): Thunk =>
  whileBusy(uploadingPicture, async (dispatch) => {
    for (const picture of pictures) {
      const request = sendOnce({
        // Only "Retry" means the same one. Whoever gives it up may add it again later, when others have come.
        key: `picture ${nanoid()}`,
        fields: {},
        look: () => look,
        read: ({ result }) => result.images ?? [],
        save: (storedId) => (storedId ? answered({}) : requestFor(picture)),
      });
      await dispatch(save({ request: offeringRetry(request, explain), tell: null }));
    }
  });
