import { callApi } from '@/api/callApi';
import { TorvaneService } from '@/api/logging/TorvaneService';
import type { TorvaneRecord } from '@/api/logging/torvaneRecords';
import { updateNotations } from '../../diary/updateNotations';
import { newEntry } from '../../once/newEntry';
import { offeringRetry } from '../../sending';
import type { Thunk } from '../../types';
import { loadOne, save } from '../../work';
import { uploadEach } from '../saving';
import { TORVANE_ACTIVITY_TYPES_LOADED } from './reducer';

/** Tells whether the catalogue arrived. When it did not, the one loaded before stays. */
export const getActivityTypes = (): Thunk<boolean> => async (dispatch) => {
  const { error, payload } = await callApi(dispatch, TorvaneService.getActivityTypes());
  if (!error) dispatch(TORVANE_ACTIVITY_TYPES_LOADED({ categories: payload.categories }));
  return !error;
};

/** Tells whether the entry was saved, perhaps after a retry. A picture that fails has an alert of its own. */
export const saveActivity = (
  record: TorvaneRecord,
  pictures: readonly string[] = [],
  deleteImageIds: readonly number[] = [],
) => {
  const { date, duration, activity_id, comment } = record;
  const request = offeringRetry(
    record.id
      ? TorvaneService.saveActivity(record, deleteImageIds)
      : newEntry({
          type: 'torvaneapp_notation',
          fields: { date, duration, activity_id, comment },
          save: (id) => TorvaneService.saveActivity(id ? { ...record, id } : record),
        }),
  );
  return save({
    request,
    saved:
      ({ id }) =>
      async (dispatch) => {
        await dispatch(
          uploadEach(pictures, TorvaneService.getActivity(id), (picture) => TorvaneService.uploadImage(picture, id)),
        );
        // The diary may be showing another day than the activity's.
        dispatch(updateNotations());
        dispatch(updateNotations(record.date));
      },
    tell: null,
  });
};

/** Resolves to null when it has been deleted. */
export const getActivity_nostate = (id: number) => loadOne({ request: TorvaneService.getActivity(id) });
