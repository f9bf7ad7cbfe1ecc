import { callApi } from '@/api/callApi';
import { serverMessageOf } from '@/api/ResponseError';
import type { RequestDescriptor } from '@/api/request';
import { strings } from '@/i18n/strings';
import { busyFlag } from '../busy';
import { showMessage } from '../dialogs';
import type { Thunk } from '../types';
import { whileBusy } from '../work';

/** While something is planned. */
export const savingWorkout = busyFlag('savingWorkout');
/** While this current workout is saved. The next one may be begun meanwhile. */
export const savingDraft = (draftNumber: number) => busyFlag(`savingDraft ${draftNumber}`);
/** Names it to `store/once`, which may have to recognise it after a restart. */
export const draftKey = (draftNumber: number) => `draft ${draftNumber}`;
export const uploadingPicture = busyFlag('uploadingPicture');

/** Our own text, with the service's explanation under it. */
export const withServerMessage = (text: string, failure: Error): string => `${text}\n\n${serverMessageOf(failure)}`;

/** One at a time, so that they keep their order. A picture that fails is reported, and the rest are still sent. */
export const uploadEach = (pictures: readonly string[], requestFor: (picture: string) => RequestDescriptor): Thunk =>
  whileBusy(uploadingPicture, async (dispatch) => {
    for (const picture of pictures) {
      const { error, payload } = await callApi(dispatch, requestFor(picture));
      if (error)
        showMessage(strings('failed'), withServerMessage(strings('log_activity.picture_upload_failed'), payload));
    }
  });
