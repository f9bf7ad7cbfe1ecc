/*
 * Reads, saves and completes tasks and uploads their pictures. Saving and completing share one
 * path rule, so both also work for a task that has no id yet.
 */
import { path } from '../encoding';
import { pictureFields } from '../logging/LogActivityService';
import { command, request } from '../request';
import { scheduleParams } from './notationServices';
import type { TaskData } from './records';

const taskPath = ({ id }: TaskData) => (id ? path`v5/task/${id}` : path`v5/task`);

export const TaskService = {
  getTask: (id: number) => request<TaskData>('GET_TASK', 'get', path`v6/task/${id}`),

  // An empty list of pictures to delete is left undefined instead of being sent as a list.
  saveTask: (task: TaskData, deleteImageIds: readonly number[] = []) =>
    request<{ notation_id: number }>('SAVE_TASK', 'post', taskPath(task), {
      form: { object: task, delete_image_ids: deleteImageIds.length > 0 ? deleteImageIds : undefined },
      shape: { notation_id: 'id' },
    }),

  uploadImage: (id: number, picture: string) =>
    command('UPLOAD_ACTIVITY_IMAGE', 'post', path`v5/task/${id}/upload`, {
      form: pictureFields(picture),
      limit: 'upload',
    }),

  // A task without an id also sends its scheduling details; one with an id sends just the date and
  // the status.
  markAsPerformed: (task: TaskData) =>
    command('COMPLETE_TASK', 'post', taskPath(task), {
      params: { date: task.date, status: 'performed', ...(!task.id && scheduleParams(task.scheduled_notation_info)) },
    }),
};
