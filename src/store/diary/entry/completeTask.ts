import type { TaskData } from '@/api/diary/records';
import { pageOnTop } from '@/navigation/AppNavigation';
import { latestFrom } from '../../sending';
import type { Thunk } from '../../types';
import { loadPrograms } from '../../workouts/hub/actions';
import { updateNotations } from '../updateNotations';
import { getTask_nostate, saveTask, uploadTaskImages } from './actions';
import { GET_NOTATION_LOADED, notationKey } from './reducer';

export interface TaskReport {
  comment?: string;
  addedImages: readonly string[];
  deletedImageIds: readonly number[];
}

/** Saves a task as performed, then its new pictures. False when the task itself was not saved. */
export const completeTask =
  (task: TaskData, { comment, addedImages, deletedImageIds }: TaskReport): Thunk<boolean> =>
  async (dispatch) => {
    const page = pageOnTop();
    // Another phone may have changed meanwhile what was left alone here.
    const stored = task.id ? await dispatch(latestFrom(getTask_nostate(task.id))) : null;
    if (stored === undefined) return false;
    const latest = stored ?? task;
    const { date, title, coach_instruction, user_reply_to_coach } = latest;
    const key = task.id ? { id: task.id } : { scheduled_notation_info: task.scheduled_notation_info };
    const record = {
      date,
      title,
      coach_instruction,
      user_reply_to_coach,
      status: 'performed',
      comment: comment === task.comment ? latest.comment : comment,
      ...key,
    } as const;
    const id = await page.goOn(() => dispatch(saveTask(record, deletedImageIds)));
    if (!id) return false;

    await dispatch(uploadTaskImages(id, addedImages));
    // Only now does the task have all its pictures, for a screen that still shows it.
    void dispatch(getTask_nostate(id)).then((saved) => {
      if (!saved) return;
      dispatch(GET_NOTATION_LOADED({ key: notationKey('task', id), record: saved }));
      void dispatch(loadPrograms(0));
    });
    dispatch(updateNotations());
    return true;
  };
