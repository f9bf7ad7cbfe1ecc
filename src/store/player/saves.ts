import type { WorkoutSaveReply, WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { appEvents } from '@/lib/appEvents';
import { today } from '@/lib/days';
import { screenOnTop } from '@/navigation/AppNavigation';
import { busyFlag, isBusy } from '../busy';
import { tellDisconnected } from '../dialogs';
import { loadStoredEntry } from '../diary/entry/storedEntry';
import { saveExerciseDataInStorage } from '../logging/exerciseHistory';
import { saveWorkoutOnce } from '../logging/saveWorkoutOnce';
import type { Thunk } from '../types';
import { load, whileBusy } from '../work';
import { performedPart } from './performedWorkout';
import { SAVE_WORKOUT_LOADED } from './reducer';
import { selectActiveWorkout } from './selectors';
import { type TemplateKey, templateKeyOf } from './state';

/** Of a workout in the player, by when it was begun; of one without exercises, by its key. */
export const savingPlayedWorkout = (which: TemplateKey | undefined) => busyFlag(`saveWorkoutLoading ${which}`);

/** Its plan may have been changed since the workout was begun. Once that is deleted, the workout is one of its own. */
const withPresentPlan =
  (begun: WorkoutTemplate): Thunk<WorkoutTemplate> =>
  async (dispatch) => {
    const { id, ...own } = begun;
    const plan = id && (await dispatch(loadStoredEntry('workout', id)));
    if (plan === null) return own;
    return plan && plan.status !== 'performed' ? { ...begun, ...plan } : begun;
  };

/** Resolves to nothing after a failure, and for a second press while the first is being saved. */
const saveOne =
  (
    which: TemplateKey | undefined,
    begun: WorkoutTemplate,
    performed: WorkoutTemplate,
    onSaved: (reply: WorkoutSaveReply) => void,
    key: string,
  ): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch, getState) => {
    const busy = savingPlayedWorkout(which);
    if (isBusy(getState(), busy)) return undefined;
    const send = async () => {
      const workout = { ...(await dispatch(withPresentPlan(begun))), ...performed };
      const request = saveWorkoutOnce(workout, undefined, key);
      const saved = await dispatch(load({ request, tell: tellDisconnected('home.errors.save_workout_template') }));
      if (!saved) return undefined;
      onSaved(saved);
      const { coachinfo, title, activity } = workout;
      return { coachinfo, title, activity, achievements: saved.achievements };
    };
    return dispatch(whileBusy(busy, send));
  };

/** Saves what was completed in the player. The workout stays, marked `saved`, until the completion screen is closed. */
export const saveActiveWorkout =
  (templateId: TemplateKey): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch, getState) => {
    const active = selectActiveWorkout(getState(), templateId);
    if (!active) return undefined;
    const { begunAt } = active;
    void saveExerciseDataInStorage(active.workout);
    return dispatch(
      saveOne(
        begunAt,
        active,
        performedPart(active, Date.now()),
        () => {
          dispatch(SAVE_WORKOUT_LOADED({ templateId, begunAt }));
          appEvents.emit('activityLogged');
        },
        `played ${begunAt}`,
      ),
    );
  };

/** Saves a workout without exercises as performed: on its day, or today when that is still to come. */
export const saveWorkoutTemplate = (workout: WorkoutTemplate): Thunk<WorkoutSaveResult | undefined> => {
  const day = today();
  const date = workout.date && workout.date < day ? workout.date : day;
  const which = templateKeyOf(workout);
  return saveOne(
    which,
    workout,
    { status: 'performed', date },
    (reply) => appEvents.emit('activityLogged', JSON.stringify(reply)),
    `${screenOnTop()} performed ${which}`,
  );
};

/** Whether a plan has been performed or deleted meanwhile, other than by a save that is still under way here. */
export const isPlanOver =
  (plan: WorkoutTemplate): Thunk<boolean> =>
  async (dispatch, getState) => {
    const stored = plan.id ? await dispatch(loadStoredEntry('workout', plan.id)) : undefined;
    const isEnding = isBusy(getState(), savingPlayedWorkout(templateKeyOf(plan)));
    return !isEnding && (stored === null || stored?.status === 'performed');
  };
