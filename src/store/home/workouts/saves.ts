/*
 * Saves workouts to the service, both those played in the app and those without exercises. Both
 * ways go through `saveOne`, which lets one save run at a time, and hands back what the completion
 * screen needs. They differ in what follows a success: a played workout is marked and kept, the
 * other is taken out of the active ones. Either way `activityLogged` is emitted only after the
 * service has replied.
 */
import type { WorkoutSaveReply, WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { appEvents } from '@/lib/appEvents';
import { today } from '@/lib/days';
import { tellDisconnected } from '../../alerts';
import { busyFlag, isBusy } from '../../busy';
import { saveExerciseDataInStorage } from '../../training/exerciseHistory';
import { saveWorkoutOnce } from '../../training/saveWorkoutOnce';
import type { Thunk } from '../../types';
import { load } from '../../work';
import { removeActiveWorkout } from './actions';
import { performedWorkout } from './performedWorkout';
import { SAVE_WORKOUT_LOADED } from './reducer';
import { selectActiveWorkout } from './selectors';
import type { TemplateKey } from './state';

export const savingPlayedWorkout = busyFlag('saveWorkoutLoading');

/** Ends with nothing after a failure, and for a second press while the first is being saved. */
const saveOne =
  (
    workout: WorkoutTemplate,
    onSaved: (reply: WorkoutSaveReply) => void,
    key?: string,
  ): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch, getState) => {
    // This looks at the flag for all workouts, so a save of one also holds off a save of another.
    if (isBusy(getState(), savingPlayedWorkout)) return undefined;
    const saved = await dispatch(
      load({
        busy: savingPlayedWorkout,
        request: saveWorkoutOnce(workout, undefined, key),
        tell: tellDisconnected('home.errors.save_workout_template'),
      }),
    );
    // Without a reply `onSaved` doesn't run, so the workout is neither marked nor removed and can
    // be saved again.
    if (!saved) return undefined;
    onSaved(saved);
    const { coachinfo, title, activity } = workout;
    return { coachinfo, title, activity, achievements: saved.achievements };
  };

/** Saves what was completed in the player. The workout stays, marked `saved`, until the completion screen is closed. */
export const saveActiveWorkout =
  (templateId: TemplateKey): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch, getState) => {
    const active = selectActiveWorkout(getState(), templateId);
    if (!active) return undefined;
    // Not awaited, and started before the busy check: the exercise data is stored even when the
    // save fails or is turned away.
    void saveExerciseDataInStorage(active.workout);
    return dispatch(
      saveOne(
        performedWorkout(active, Date.now()),
        () => {
          dispatch(SAVE_WORKOUT_LOADED({ templateId }));
          appEvents.emit('activityLogged');
        },
        `played ${active.begunAt}`,
      ),
    );
  };

/** Saves a workout without exercises as performed, just as it is. */
export const saveWorkoutTemplate =
  (workout: WorkoutTemplate): Thunk<WorkoutSaveResult | undefined> =>
  (dispatch) =>
    dispatch(
      saveOne({ ...workout, status: 'performed', date: workout.date || today() }, (reply) => {
        // A workout without an id can't have an active one under it.
        if (workout.id !== undefined) dispatch(removeActiveWorkout(workout.id));
        appEvents.emit('activityLogged', JSON.stringify(reply));
      }),
    );
