import { PostPerformedWorkoutService } from '@/api/workouts/PostPerformedWorkoutService';
import type { WorkoutSaveReply, WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import { today } from '@/lib/days';
import { saveExerciseDataInStorage } from '../../training/exerciseHistory';
import type { Thunk } from '../../types';
import { operation } from '../kinds';
import { removeActiveWorkout } from './actions';
import { performedWorkout } from './performedWorkout';
import { SAVE_WORKOUT_LOADED } from './reducer';
import { selectActiveWorkout } from './selectors';
import type { TemplateKey } from './state';

/** Returns nothing after a failure, and for a second press while the first is being saved. */
const save =
  (workout: WorkoutTemplate, onSaved: (reply: WorkoutSaveReply) => void): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch, getState) => {
    if (getState().home.saveWorkoutLoading) return undefined;
    const reply = await dispatch(
      operation({
        busy: 'saveWorkoutLoading',
        request: PostPerformedWorkoutService.saveWorkout(workout),
        alert: strings('home.errors.save_workout_template'),
      }),
    );
    if (!reply) return undefined;
    onSaved(reply.result);
    const { coachinfo, title, activity } = workout;
    return { coachinfo, title, activity, achievements: reply.result.achievements };
  };

/** Saves what was completed in the player. The workout stays, marked `saved`, until the completion screen is closed. */
export const saveActiveWorkout =
  (templateId: TemplateKey): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch, getState) => {
    const active = selectActiveWorkout(getState(), templateId);
    if (!active) return undefined;
    void saveExerciseDataInStorage(active.workout);
    return dispatch(
      save(performedWorkout(active, Date.now()), () => {
        dispatch(SAVE_WORKOUT_LOADED({ templateId }));
        appEvents.emit('activityLogged');
      }),
    );
  };

/** Saves a workout without exercises as performed, just as it is. */
export const saveWorkoutTemplate =
  (workout: WorkoutTemplate): Thunk<WorkoutSaveResult | undefined> =>
  (dispatch) =>
    dispatch(
      save({ ...workout, status: 'performed', date: workout.date || today() }, (reply) => {
        if (workout.id !== undefined) dispatch(removeActiveWorkout(workout.id));
        appEvents.emit('activityLogged', JSON.stringify(reply));
      }),
    );
