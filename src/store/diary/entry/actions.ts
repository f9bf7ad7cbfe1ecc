import {
  DeleteNotationService,
  GetNotationService,
  type NotationKey,
  type NotationKind,
} from '@/api/diary/notationServices';
import { PostBoostService } from '@/api/diary/PostBoostService';
import type { AnyNotationData, TaskData } from '@/api/diary/records';
import { TaskService } from '@/api/diary/TaskService';
import { isGone } from '@/api/ResponseError';
import { DeleteCommentService } from '@/api/social/DeleteCommentService';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import { notationsForDate } from '../../calendar/calendar';
import { showFailure, showMessage, tellFailed } from '../../dialogs';
import { uploadEach } from '../../logging/saving';
import { newComment } from '../../once/newComment';
import { newEntry } from '../../once/newEntry';
import { deletion, type Sendable, sendAndTell } from '../../sending';
import { THREAD_LOADED } from '../../social/comments/reducer';
import { loadStreamActivities } from '../../social/feed/actions';
import type { SyncThunk, Thunk } from '../../types';
import { loadOne, save } from '../../work';
import { NOTATION_DELETED } from '../reducer';
import { updateNotations } from '../updateNotations';
import { GET_NOTATION_LOADED, notationKey, RESET_NOTATION_DATA, SET_SELECTED_MEDIA_ID } from './reducer';

/**
 * Loads an entry in full. Resolves to the record as it is stored; after a failure, which the member is told unless it is
 * done `quietly`, to nothing, or to null when the entry is gone.
 */
export const getNotation =
  (
    id: number | string,
    type: NotationKind,
    isTemplate = false,
    quietly = false,
  ): Thunk<AnyNotationData | null | undefined> =>
  async (dispatch) => {
    const tell = (failure: Error) => {
      if (isGone(failure)) showMessage(strings('vdl.errors.title'), strings('errors.14'));
      else showFailure();
    };
    const request = GetNotationService.load(id, type, isTemplate);
    const result = await dispatch(loadOne({ request, tell: quietly ? undefined : tell }));
    if (result === null) return null;
    // A template is filed under the id that the screen asked for.
    const record = result && isTemplate ? { ...result, id: Number(id) } : result;
    if (record) dispatch(GET_NOTATION_LOADED({ key: notationKey(type, id, isTemplate), record }));
    return record;
  };

export const resetNotation = (id: number | string, type: NotationKind, isTemplate = false) =>
  RESET_NOTATION_DATA({ key: notationKey(type, id, isTemplate) });

export const setSelectedMediaId = (id: number | string) => SET_SELECTED_MEDIA_ID(id);

export const deleteNotation = (kind: NotationKind, data: NotationKey) =>
  save({
    request: deletion(DeleteNotationService.delete(kind, data)),
    saved: () => (dispatch) => {
      dispatch(NOTATION_DELETED({ type: kind.replace('/', '_'), data }));
      dispatch(updateNotations());
    },
  });

/** Quietly, since a failure that is told after a save would seem to be the save's. */
const reload =
  (id: number, kind: NotationKind): SyncThunk =>
  (dispatch) =>
    void dispatch(getNotation(id, kind, false, true));

export const sendComment = (id: number, kind: NotationKind, text: string, date?: Day) =>
  save({
    request: newComment(id, text, kind),
    saved: () => (dispatch) => {
      dispatch(reload(id, kind));
      void dispatch(notationsForDate(date));
    },
  });

export const deleteComment = (commentId: number, id: number, kind: NotationKind) =>
  save({
    request: deletion(DeleteCommentService.deleteNotationComment(commentId, id, kind)),
    saved: () => reload(id, kind),
  });

/** Only workouts are boosted from their detail screen. */
export const sendBoost = (id: number, boost: boolean, date?: Day) =>
  save({
    request: PostBoostService.postBoost(id, boost, 'workout'),
    saved: () => (dispatch) => {
      void dispatch(loadStreamActivities(null, true));
      dispatch(reload(id, 'workout'));
      void dispatch(notationsForDate(date));
    },
  });

/** One that only a program has scheduled becomes an entry of the diary by being saved. */
function savedTask(task: TaskData, deleteImageIds?: readonly number[]): Sendable<{ result: { notation_id: number } }> {
  if (task.id) return TaskService.saveTask(task, deleteImageIds);
  const { date, title, status } = task;
  return newEntry({
    type: 'task',
    // A title that was left empty, the service fills in.
    fields: { date, status, ...(title && { title }) },
    save: (id) => TaskService.saveTask({ ...task, id }, deleteImageIds),
  });
}

/** Resolves to the id of the saved task, which a scheduled one did not have before. */
export const saveTask =
  (task: TaskData, deleteImageIds?: readonly number[]): Thunk<number | undefined> =>
  async (dispatch) => {
    const request = savedTask(task, deleteImageIds);
    const { error, payload } = await dispatch(sendAndTell(request, tellFailed('connection_error')));
    if (error) return undefined;
    const id = payload.result.notation_id;
    dispatch(reload(id, 'task'));
    appEvents.emit('activityLogged', JSON.stringify(payload.result));
    return id;
  };

export const uploadTaskImages = (id: number, pictures: readonly string[]) =>
  uploadEach(pictures, TaskService.getTask(id), (picture) => TaskService.uploadImage(id, picture));

export const getTask_nostate = (id: number) => loadOne({ request: TaskService.getTask(id) });

export const getNotation_nostate = (id: number | string, type: NotationKind) =>
  loadOne({
    request: GetNotationService.load(id, type),
    loaded: ({ comments }) => THREAD_LOADED({ thread: notationKey(type, id), comments }),
  });

export const deleteNotationComment_nostate = (commentId: number, id: number, kind: NotationKind) =>
  save({
    request: deletion(DeleteCommentService.deleteNotationComment(commentId, id, kind)),
    tell: tellFailed('social.errors.comment'),
  });
