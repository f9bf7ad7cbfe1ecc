import { GetNotationService } from '@/api/diary/notationServices';
import type { WorkoutData } from '@/api/diary/records';
import { LogActivityService } from '@/api/logging/LogActivityService';
import { PostPerformedWorkoutService } from '@/api/logging/PostPerformedWorkoutService';
import type { Outcome } from '@/api/request';
import type { WorkoutSaveReply, WorkoutSaveResult } from '@/api/workouts/records';
import { GetTemplateService, UpdateTemplateService } from '@/api/workouts/templateServices';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import type { Day } from '@/lib/days';
import { changesOf } from '@/lib/records';
import { getNotation_nostate } from '../diary/entry/actions';
import { updateNotations } from '../diary/updateNotations';
import { changeStored, newEntry } from '../once/newEntry';
import { newTemplate } from '../once/newTemplate';
import { latestFrom, offeringRetry, outcomeOf } from '../sending';
import type { Thunk } from '../types';
import { load, loadOne, save, whileBusy } from '../work';
import { loadHub } from '../workouts/hub/actions';
import { forEditing } from './currentWorkout';
import { CLEAR_CURRENT_WORKOUT } from './reducer';
import { saveWorkoutOnce } from './saveWorkoutOnce';
import { draftKey, savingWorkout, uploadEach, withServerMessage } from './saving';
import type { CurrentWorkout } from './state';

// After a failure each of these keeps the current workout. Only `planTemplate` and `saveTemplate` tell the member. What
// came from the current workout names its `draftNumber`, and is cleared after a success.

const uploadPictures = (id: number, pictures: readonly string[], look: Parameters<typeof uploadEach>[1]) =>
  uploadEach(pictures, look, (picture) => LogActivityService.uploadPicture(picture, id));

const saveResult = ({ coachinfo, title, activity }: CurrentWorkout, { achievements }: WorkoutSaveReply) => ({
  coachinfo,
  achievements,
  title,
  activity,
});

/** An entry of the diary, or a template, as it is stored. */
const stored = ({ id, template_id }: CurrentWorkout): Thunk<CurrentWorkout | null | undefined> =>
  id
    ? async (dispatch) => (await dispatch(getNotation_nostate(id, 'workout'))) as WorkoutData | null | undefined
    : loadOne({ request: GetTemplateService.workout(template_id ?? 0) });

/**
 * Another phone may have changed meanwhile what was left alone here, and a save sends the whole record. Resolves to nothing
 * after a failure, of which the member has been told.
 */
export const withLatest =
  (workout: CurrentWorkout): Thunk<CurrentWorkout | undefined> =>
  async (dispatch, getState) => {
    const { id, template_id } = workout;
    const opened = getState().training.openedWorkout;
    if (!(id || template_id) || opened?.id !== id || opened?.template_id !== template_id) return workout;
    const latest = await dispatch(latestFrom(stored(workout)));
    if (latest === undefined) return undefined;
    return latest ? { ...workout, ...forEditing(latest), ...changesOf(opened ?? {}, workout) } : workout;
  };

/** Resolves to nothing after a failure, and to null when the entry that it changes is gone. */
export const saveWorkout =
  (
    workout: CurrentWorkout,
    pictures: readonly string[] = [],
    draftNumber?: number,
    deleteImageIds: number[] = [],
  ): Thunk<WorkoutSaveResult | null | undefined> =>
  async (dispatch) => {
    const draft = draftNumber === undefined ? undefined : draftKey(draftNumber);
    const saved = await dispatch(loadOne({ request: saveWorkoutOnce(workout, { draft }, deleteImageIds) }));
    if (!saved) return saved;
    // It is no draft any more, whatever becomes of its pictures or of the app meanwhile.
    if (draftNumber !== undefined) dispatch(CLEAR_CURRENT_WORKOUT({ draftNumber }));
    await dispatch(uploadPictures(saved.id, pictures, GetNotationService.load(saved.id, 'workout')));
    appEvents.emit('activityLogged', JSON.stringify(saved));
    return saveResult(workout, saved);
  };

/** Resolves to nothing after a failure. */
export const planWorkout = ({ template_id: _, ...workout }: CurrentWorkout): Thunk<WorkoutSaveResult | undefined> =>
  whileBusy(savingWorkout, async (dispatch) => {
    const saved = await dispatch(load({ request: saveWorkoutOnce({ ...workout, status: 'planned' }) }));
    return saved && saveResult(workout, saved);
  });

export const planTemplate = (templateId: number, date: Day) =>
  save({
    busy: savingWorkout,
    request: newEntry<{ result?: unknown }>({
      type: 'workout',
      part: `plan ${templateId}`,
      fields: { date, template_id: templateId, status: 'planned' },
      save: (id) =>
        id
          ? changeStored(id, 'workout', (plan) => PostPerformedWorkoutService.saveWorkout({ ...plan, date }))
          : PostPerformedWorkoutService.planTemplate(templateId, date),
    }),
    saved: () => updateNotations(),
  });

const changeTemplate =
  (id: number, workout: CurrentWorkout): Thunk<Outcome<{ result: { id: number } }>> =>
  async (dispatch) => {
    const outcome = await dispatch(outcomeOf(UpdateTemplateService.update(id, workout)));
    return outcome.error ? outcome : { error: false, payload: { result: { id } } };
  };

export const saveTemplate = (workout: CurrentWorkout, pictures: readonly string[], draftNumber: number) => {
  const request = offeringRetry(
    newTemplate({
      workout,
      draft: draftKey(draftNumber),
      save: (id) => (id ? changeTemplate(id, workout) : LogActivityService.saveTemplate(workout)),
    }),
    (failure) => withServerMessage(strings('log_activity.template_save_failed'), failure),
  );
  return save({
    request,
    saved:
      ({ id }) =>
      async (dispatch) => {
        dispatch(CLEAR_CURRENT_WORKOUT({ draftNumber }));
        await dispatch(uploadPictures(id, pictures, GetTemplateService.workout(id)));
        void dispatch(loadHub());
      },
    tell: null,
  });
};

export const saveWorkoutRating = (templateId: number, productId: number, rating: number) =>
  save({ request: PostPerformedWorkoutService.rateWorkout(templateId, productId, rating), tell: null });
