import { callApi } from '@/api/callApi';
import { GetNotationService } from '@/api/diary/notationServices';
import type { WorkoutData } from '@/api/diary/records';
import { hasAnswered, isGone } from '@/api/ResponseError';
import type { WorkoutSaveReply, WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { appEvents } from '@/lib/appEvents';
import { today } from '@/lib/days';
import { busyFlag, isBusy } from '../busy';
import { tellDisconnected } from '../dialogs';
import { loadStoredEntry } from '../diary/entry/storedEntry';
import { saveExerciseDataInStorage } from '../logging/exerciseHistory';
import { fieldsOf, saveWorkoutOnce } from '../logging/saveWorkoutOnce';
import { shows, traceOf, trying } from '../once/traces';
import type { Thunk } from '../types';
import { load, whileBusy } from '../work';
import type { ActiveWorkout } from './items';
import { performedPart, selectUnsent } from './performedWorkout';
import { SAVE_WORKOUT_LOADED } from './reducer';
import { selectActiveWorkout } from './selectors';
import { type TemplateKey, templateKeyOf } from './state';

/** Of a workout in the player, by when it was begun; of one without exercises, by its key. */
export const savingPlayedWorkout = (which: TemplateKey | undefined) => busyFlag(`saveWorkoutLoading ${which}`);

const draftOf = ({ begunAt }: ActiveWorkout) => `played ${begunAt}`;

/** What the tries to save a plan from the player have left behind. */
const planKey = (draft: string) => `plan ${draft}`;

/**
 * The plan may have been changed since the workout was begun. Once it has been deleted, the workout is one of its own; so
 * is one from the player whose plan another phone has finished, since both have been performed. Resolves to nothing on a
 * dead line, where the save would only take as long again.
 */
const withPresentPlan =
  (
    begun: WorkoutTemplate,
    draft: string | undefined,
  ): Thunk<{ present: WorkoutTemplate; storedId?: number } | undefined> =>
  async (dispatch, getState) => {
    const { id, ...own } = begun;
    const look = id ? await callApi(dispatch, GetNotationService.load(id, 'workout')) : undefined;
    if (look?.error) {
      if (isGone(look.payload)) return { present: own };
      return hasAnswered(look.payload) ? { present: begun } : undefined;
    }
    const plan = look?.payload.result as WorkoutData | undefined;
    if (plan?.status !== 'performed') return { present: { ...begun, ...plan } };
    const earlier = draft && traceOf(getState(), planKey(draft));
    const isOurs = !draft || (earlier && (earlier.id === id || shows(plan, earlier.fields)));
    return isOurs ? { present: { ...begun, ...plan }, storedId: id } : { present: own };
  };

interface Performance {
  /** Names it among those that are being saved. */
  which: TemplateKey | undefined;
  begun: WorkoutTemplate;
  performed: WorkoutTemplate;
  onSaved: (reply: WorkoutSaveReply) => void;
  /** Of one in the player, as for any new entry. */
  draft?: string;
}

/** Resolves to nothing after a failure, and for a second press while the first is being saved. */
const saveOne =
  ({ which, begun, performed, onSaved, draft }: Performance): Thunk<WorkoutSaveResult | undefined> =>
  async (dispatch, getState) => {
    const busy = savingPlayedWorkout(which);
    if (isBusy(getState(), busy)) return undefined;
    const save = async () => {
      const tell = tellDisconnected('home.errors.save_workout_template');
      const found = await dispatch(withPresentPlan(begun, draft));
      if (!found) return void tell();
      const workout = { ...found.present, ...performed };
      const request = saveWorkoutOnce(workout, draft ? { draft } : { part: `performed ${which}` });
      const trace = { fields: fieldsOf(workout), id: found.storedId };
      const saved = await dispatch(
        load({
          request: draft && workout.id ? trying(planKey(draft), (_first, send) => send(trace, request)) : request,
          tell,
        }),
      );
      if (!saved) return undefined;
      onSaved(saved);
      const { coachinfo, title, activity } = workout;
      return { coachinfo, title, activity, achievements: saved.achievements };
    };
    return dispatch(whileBusy(busy, save));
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
      saveOne({
        which: begunAt,
        begun: active,
        performed: performedPart(active, Date.now()),
        onSaved() {
          dispatch(SAVE_WORKOUT_LOADED({ templateId, begunAt }));
          appEvents.emit('activityLogged');
        },
        draft: draftOf(active),
      }),
    );
  };

/** Saves a workout without exercises as performed: on its day, or today when that is still to come. */
export const saveWorkoutTemplate = (workout: WorkoutTemplate): Thunk<WorkoutSaveResult | undefined> => {
  const day = today();
  const date = workout.date && workout.date < day ? workout.date : day;
  const which = templateKeyOf(workout);
  return saveOne({
    which,
    begun: workout,
    performed: { status: 'performed', date },
    onSaved: (reply) => appEvents.emit('activityLogged', JSON.stringify(reply)),
  });
};

/**
 * Whether a plan has been performed or deleted meanwhile, other than by a save that is still under way here. It is not over
 * as long as its workout in progress holds sets that were not sent.
 */
export const isPlanOver =
  (plan: WorkoutTemplate): Thunk<boolean> =>
  async (dispatch, getState) => {
    const stored = plan.id ? await dispatch(loadStoredEntry('workout', plan.id)) : undefined;
    const isDone = stored === null || stored?.status === 'performed';
    const isEnding = isBusy(getState(), savingPlayedWorkout(templateKeyOf(plan)));
    return isDone && !isEnding && !selectUnsent(getState(), { ...plan, workout_order: stored?.workout_order });
  };
