/*
 * Loads, deletes and saves diary notations, and handles their comments, boosts and task pictures.
 * Changes mostly run through `change`, which reports a failure in a dialog and otherwise starts
 * the reloads that bring the screens up to date. Those reloads are not awaited, so a caller learns
 * that the change went through before the new data is in. The functions ending in `_nostate` or
 * `_noState` go through `withoutState` instead of this module's own actions.
 */
import { callApi } from '@/api/callApi';
import {
  DeleteNotationService,
  GetNotationService,
  type NotationKey,
  type NotationKind,
} from '@/api/diary/notationServices';
import { type DayOrMoment, type EntryId, RankService } from '@/api/diary/noteServices';
import { PostBoostService } from '@/api/diary/PostBoostService';
import { PostCommentService } from '@/api/diary/PostCommentService';
import type { AnyNotationData, TaskData } from '@/api/diary/records';
import { TaskService } from '@/api/diary/TaskService';
import { errorCodeOf } from '@/api/ResponseError';
import type { RequestDescriptor } from '@/api/request';
import { DeleteCommentService } from '@/api/social/DeleteCommentService';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import { showFailure, showMessage } from '../alerts';
import { NOTATION_DELETED } from '../home/diary/reducer';
import { updateNotations } from '../home/diary/updateNotations';
import { withoutState } from '../home/kinds';
import { loadStreamActivities } from '../social/feed/actions';
import { notationsForDate } from '../training/calendar';
import { uploadEach } from '../training/saving';
import type { SyncThunk, Thunk } from '../types';
import {
  GET_NOTATION_FAIL,
  GET_NOTATION_LOADED,
  GET_NOTATION_LOADING,
  notationKey,
  RESET_NOTATION_DATA,
  SET_SELECTED_MEDIA_ID,
} from './reducer';

const OBJECT_NOT_FOUND = 14;

/** True, or with `returnRecord` the record, once it is stored; false when the member has been told of a failure. */
export const getNotation =
  (
    id: number | string,
    type: NotationKind,
    isTemplate = false,
    returnRecord = false,
  ): Thunk<AnyNotationData | boolean> =>
  async (dispatch) => {
    // Each load that starts here ends in either the loaded or the fail action, so the loading
    // state has an end on both paths.
    dispatch(GET_NOTATION_LOADING());
    const { error, payload } = await callApi(dispatch, GetNotationService.load(id, type, isTemplate));
    if (error) {
      dispatch(GET_NOTATION_FAIL());
      if (errorCodeOf(payload) === OBJECT_NOT_FOUND) showMessage(strings('vdl.errors.title'), strings('errors.14'));
      else showFailure();
      return false;
    }
    // A template is filed under the id that the screen asked for.
    const record = isTemplate ? { ...payload.result, id: Number(id) } : payload.result;
    // The key is built from the id, type and template flag as they were asked for, not from the
    // answer. `resetNotation` builds it the same way, so it must be given the same three to hit
    // this record.
    dispatch(GET_NOTATION_LOADED({ key: notationKey(type, id, isTemplate), record }));
    return returnRecord ? record : true;
  };

export const resetNotation = (id: number | string, type: NotationKind, isTemplate = false) =>
  RESET_NOTATION_DATA({ key: notationKey(type, id, isTemplate) });

export const setSelectedMediaId = (id: number | string) => SET_SELECTED_MEDIA_ID(id);

/** Runs `done` and returns true after a success. After a failure it tells the member and returns nothing. */
const change =
  (request: RequestDescriptor, done: SyncThunk): Thunk<true | undefined> =>
  async (dispatch, getState) => {
    const { error } = await callApi(dispatch, request);
    // `void` makes this resolve to undefined, so callers can test the result for truth.
    if (error) return void showFailure();
    done(dispatch, getState);
    return true;
  };

export const deleteNotation = (kind: NotationKind, data: NotationKey) =>
  change(DeleteNotationService.delete(kind, data), (dispatch) => {
    // Only the first slash is replaced, so a kind such as `a/b` is reported as `a_b`. The deletion
    // is dispatched before the diary update is started.
    dispatch(NOTATION_DELETED({ type: kind.replace('/', '_'), data }));
    dispatch(updateNotations());
  });

/**
 * `date` is only used to reload that day in the calendar and is not part of the comment. The
 * reload of the notation handles its own errors, so it may show a dialog although the comment was
 * posted and this resolved to true.
 */
export const sendComment = (id: number, kind: NotationKind, text: string, date?: Day) =>
  change(PostCommentService.postComment(id, text, kind), (dispatch) => {
    void dispatch(getNotation(id, kind));
    void dispatch(notationsForDate(date));
  });

export const deleteComment = (commentId: number, id: number, kind: NotationKind) =>
  change(DeleteCommentService.deleteNotationComment(commentId, id, kind), (dispatch) => {
    void dispatch(getNotation(id, kind));
  });

/** Only workouts are boosted from their detail screen. */
export const sendBoost = (id: number, boost: boolean, date?: Day) =>
  change(PostBoostService.postBoost(id, boost, 'workout'), (dispatch) => {
    // A boost shows in three places, so the social feed, the workout itself and the calendar day
    // are each loaded again.
    void dispatch(loadStreamActivities());
    void dispatch(getNotation(id, 'workout'));
    void dispatch(notationsForDate(date));
  });

/** Returns the id of the saved task, which a scheduled one did not have before. */
export const saveTask =
  (task: TaskData, deleteImageIds?: readonly number[]): Thunk<number | undefined> =>
  async (dispatch) => {
    const { error, payload } = await callApi(dispatch, TaskService.saveTask(task, deleteImageIds));
    if (error) return void showFailure();
    // Uses the id from the answer rather than from `task`, since a scheduled task may get its id
    // only by this save.
    void dispatch(getNotation(payload.result.notation_id, 'task'));
    appEvents.emit('activityLogged', JSON.stringify(payload.result));
    return payload.result.notation_id;
  };

/**
 * The task must have been saved first, because each picture is uploaded under its id. The id is
 * handed back once `uploadEach` has ended, so that a caller can go on with it.
 */
export const uploadTaskImages =
  (id: number, pictures: readonly string[]): Thunk<number> =>
  async (dispatch) => {
    await dispatch(uploadEach(pictures, (picture) => TaskService.uploadImage(id, picture)));
    return id;
  };

/**
 * Only tasks have a request here. Any other type gives a rejected promise, not a false or
 * undefined result, so callers must catch it.
 */
export const refreshNotation_nostate = (id: number, type: NotationKind): Thunk<TaskData> =>
  type === 'task' ? withoutState(TaskService.getTask(id)) : () => Promise.reject(new Error(`Cannot refresh a ${type}`));

export const getNotation_nostate = (id: number | string, type: NotationKind) =>
  withoutState(GetNotationService.load(id, type));

export const deleteNotationComment_nostate = (commentId: number, id: number, kind: NotationKind) =>
  withoutState(DeleteCommentService.deleteNotationComment(commentId, id, kind));

export const getRank_noState = (id: number | string) => withoutState(RankService.loadRank(id));

/**
 * Without an `id` the service is called with undefined in that place; the order of the four
 * arguments matters, as they are passed by position.
 */
export const saveRank_noState = (entry: { rank: number; date: DayOrMoment; id?: EntryId; description?: string }) =>
  withoutState(RankService.save(entry.rank, entry.date, entry.id, entry.description));
