/*
 * Sends workouts to the service: performed, planned or as a template, and their ratings. Performed
 * and planned workouts go through sendWorkout, which brackets the request with the saving actions;
 * templates and ratings run under a flag of their own. Pictures need the id that the service gives
 * in its reply, so they follow a successful save.
 */
import { callApi } from '@/api/callApi';
import { LogActivityService } from '@/api/diary/LogActivityService';
import type { RequestDescriptor } from '@/api/request';
import { PostPerformedWorkoutService } from '@/api/workouts/PostPerformedWorkoutService';
import type { WorkoutSaveReply, WorkoutSaveResult } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import { updateNotations } from '../home/diary/updateNotations';
import { loadHub } from '../home/hub/actions';
import type { Thunk } from '../types';
import { flagged, flaggedRequest } from './flagged';
import { CLEAR_CURRENT_WORKOUT, SAVING_WORKOUT, WORKOUT_SAVE_FAILED, WORKOUT_SAVED } from './reducer';
import { uploadEach, withRetryOffer, withServerMessage } from './saving';
import type { CurrentWorkout } from './state';

// After a failure each of these returns nothing and keeps the current workout. Only `saveTemplate` tells the member.

const uploadPictures = (id: number, pictures: readonly string[]) =>
  flagged(
    'uploadingPicture',
    uploadEach(pictures, (picture) => LogActivityService.uploadPicture(picture, id)),
  );

/**
 * Resolves with the reply, or with undefined after a failure. The optional finish step is part of
 * the saving: WORKOUT_SAVED waits for it, and a failed request skips it.
 */
const sendWorkout =
  <Body>(request: RequestDescriptor<Body>, finish?: (reply: Body) => Promise<void>): Thunk<Body | undefined> =>
  async (dispatch) => {
    dispatch(SAVING_WORKOUT());
    const { error, payload } = await callApi(dispatch, request);
    if (!error) await finish?.(payload);
    dispatch(error ? WORKOUT_SAVE_FAILED() : WORKOUT_SAVED());
    return error ? undefined : payload;
  };

/**
 * Achievements come from the service, while the other fields are taken from the workout that was
 * sent.
 */
const saveResult = ({ coachinfo, title, activity }: CurrentWorkout, { achievements }: WorkoutSaveReply) => ({
  coachinfo,
  achievements,
  title,
  activity,
});

export const saveWorkout =
  (
    workout: CurrentWorkout,
    pictures: readonly string[] = [],
    clearCurrent = false,
    deleteImageIds: number[] = [],
  ): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch) => {
    const request = PostPerformedWorkoutService.saveWorkout(workout, deleteImageIds);
    // A picture that fails gets its own message but doesn't undo the save, so the reply still
    // counts as a success.
    const reply = await dispatch(sendWorkout(request, ({ result }) => dispatch(uploadPictures(result.id, pictures))));
    if (!reply) return undefined;
    if (clearCurrent) dispatch(CLEAR_CURRENT_WORKOUT());
    appEvents.emit('activityLogged', JSON.stringify(reply.result));
    return saveResult(workout, reply.result);
  };

/**
 * The template's id is taken off, so the planned workout goes out without it.
 */
export const planWorkout =
  ({ template_id: _, ...workout }: CurrentWorkout): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch) => {
    // The status stands after the spread and so replaces one that the workout already had.
    const reply = await dispatch(
      sendWorkout(PostPerformedWorkoutService.saveWorkout({ ...workout, status: 'planned' })),
    );
    return reply && saveResult(workout, reply.result);
  };

export const planTemplate =
  (templateId: number, date: Day): Thunk<true | undefined> =>
  async (dispatch) => {
    // The diary reload that follows isn't awaited, so true means planned, not yet visible in the
    // diary.
    if (!(await dispatch(sendWorkout(PostPerformedWorkoutService.planTemplate(templateId, date))))) return undefined;
    dispatch(updateNotations());
    return true;
  };

export const saveTemplate =
  (workout: CurrentWorkout, pictures: readonly string[] = []): Thunk<true | undefined> =>
  async (dispatch) => {
    // The pictures belong to the attempt but run only after its request has succeeded. A retry
    // therefore repeats a failed request and never sends pictures twice.
    const attempt = flaggedRequest('savingTemplate', LogActivityService.saveTemplate(workout), async ({ result }) => {
      await dispatch(uploadPictures(result.id, pictures));
      dispatch(CLEAR_CURRENT_WORKOUT());
      void dispatch(loadHub());
    });
    const explain = (failure: Error) => withServerMessage(strings('log_activity.template_save_failed'), failure);
    // Turns a reply into true and leaves the undefined of a declined retry as it is.
    return (await dispatch(withRetryOffer(attempt, explain))) && true;
  };

export const saveWorkoutRating =
  (templateId: number, productId: number, rating: number): Thunk<true | undefined> =>
  async (dispatch) => {
    const request = PostPerformedWorkoutService.rateWorkout(templateId, productId, rating);
    // A failure is neither told nor offered again here; the caller sees it from the undefined.
    return (await dispatch(flaggedRequest('savingWorkoutRating', request))).error ? undefined : true;
  };
