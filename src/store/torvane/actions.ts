import { callApi } from '@/api/callApi';
import type { TorvaneRecord } from '@/api/torvane/records';
import { TorvaneService } from '@/api/torvane/TorvaneService';
import { updateNotations } from '../home/diary/updateNotations';
import { withoutState } from '../home/kinds';
import { uploadEach, withRetryOffer } from '../training/saving';
import type { Thunk } from '../types';
import {
  TORVANE_ACTIVITY_TYPES_LOADED,
  TORVANE_ACTIVITY_TYPES_LOADING,
  TORVANE_ACTIVITY_TYPES_LOADING_FAILED,
  TORVANE_PICTURE_UPLOADED,
  TORVANE_SAVING_ACTIVITY,
  TORVANE_SAVING_ACTIVITY_DONE,
  TORVANE_SAVING_ACTIVITY_FAILED,
  TORVANE_UPLOADING_PICTURE,
} from './reducer';

/** Tells whether the catalogue arrived. When it did not, the one loaded before stays. */
export const getActivityTypes = (): Thunk<boolean> => async (dispatch) => {
  dispatch(TORVANE_ACTIVITY_TYPES_LOADING());
  const { error, payload } = await callApi(dispatch, TorvaneService.getActivityTypes());
  if (error) dispatch(TORVANE_ACTIVITY_TYPES_LOADING_FAILED());
  else dispatch(TORVANE_ACTIVITY_TYPES_LOADED({ categories: payload.categories }));
  return !error;
};

/** Tells whether the entry was saved, perhaps after a retry. A picture that fails has an alert of its own. */
export const saveActivity =
  (record: TorvaneRecord, pictures: readonly string[] = [], deleteImageIds: readonly number[] = []): Thunk<boolean> =>
  async (dispatch) => {
    const attempt = async () => {
      dispatch(TORVANE_SAVING_ACTIVITY());
      const result = await callApi(dispatch, TorvaneService.saveActivity(record, deleteImageIds));
      if (result.error) dispatch(TORVANE_SAVING_ACTIVITY_FAILED());
      return result;
    };
    const reply = await dispatch(withRetryOffer(attempt));
    if (!reply) return false;

    dispatch(TORVANE_UPLOADING_PICTURE());
    await dispatch(uploadEach(pictures, (picture) => TorvaneService.uploadImage(picture, reply.result.id)));
    dispatch(TORVANE_PICTURE_UPLOADED());

    // The diary may be showing another day than the activity's.
    dispatch(updateNotations());
    dispatch(updateNotations(record.date));
    dispatch(TORVANE_SAVING_ACTIVITY_DONE());
    return true;
  };

export const getActivity_nostate = (id: number) => withoutState(TorvaneService.getActivity(id));
