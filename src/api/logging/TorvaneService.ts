/*
 * Describes the requests that list the activity categories and that read, save, delete and
 * illustrate a logged activity. A picture needs the id of a stored entry, so a new activity is
 * saved first and the id from that reply goes to `uploadImage`.
 */
import { entryShape, type TorvaneData } from '../diary/records';
import { path } from '../encoding';
import { bareRequest, command, request } from '../request';
import { listOf } from '../shape';
import { pictureFields } from './LogActivityService';
import { categoryShape, type TorvaneActivityCategory, type TorvaneRecord } from './torvaneRecords';

export const TorvaneService = {
  getActivityTypes: () =>
    bareRequest<{ categories: TorvaneActivityCategory[] }>('GET_ACTIVITY_TYPES', 'get', path`v3/torvaneapp/activity`, {
      shape: { categories: listOf(categoryShape) },
    }),

  getActivity: (id: number) =>
    request<TorvaneData>('GET_ACTIVITY', 'get', path`v3/torvaneapp/notation/${id}`, { shape: entryShape }),

  deleteActivity: (id: number) => command('DELETE_ACTIVITY', 'delete', path`v3/torvaneapp/notation/${id}`),

  // An empty list of images to delete becomes undefined, which keeps the field out of the form.
  saveActivity: (record: TorvaneRecord, deleteImageIds: readonly number[] = []) =>
    request<{ id: number }>('SAVE_ACTIVITY', 'post', path`v3/torvaneapp/notation`, {
      form: { object: record, delete_image_ids: deleteImageIds.length > 0 ? deleteImageIds : undefined },
      shape: { id: 'id' },
    }),

  uploadImage: (picture: string, id: number) =>
    command('UPLOAD_ACTIVITY_IMAGE', 'post', path`v3/torvaneapp/notation/${id}/upload`, {
      form: pictureFields(picture),
      limit: 'upload',
    }),
};
