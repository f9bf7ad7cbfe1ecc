import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import { GetNotationService } from '@/api/diary/notationServices';
import { entryStatus, type NotationRecord, type WorkoutData } from '@/api/diary/records';
import { hasAnswered, isGone } from '@/api/ResponseError';
import type { Outcome } from '@/api/request';
import type { WorkoutSaveReply, WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { appEvents } from '@/lib/appEvents';
import { today } from '@/lib/days';
import { busyFlag, isBusy } from '../busy';
import { tellDisconnected } from '../dialogs';
import { loadStoredEntry } from '../diary/entry/storedEntry';
import { isSameEntry } from '../diary/reducer';
import { saveExerciseDataInStorage } from '../logging/exerciseHistory';
import { fieldsOf, saveWorkoutOnce } from '../logging/saveWorkoutOnce';
import { formOnTop } from '../once/forms';
import { shows, traceOf, trying } from '../once/traces';
import { outcomeOf, sendAndTell } from '../sending';
import type { Thunk } from '../types';
import { load, whileBusy } from '../work';
import { draftOf, performedPart, selectUnsent } from './performedWorkout';
import { SAVE_WORKOUT_LOADED } from './reducer';
import { selectActiveWorkout } from './selectors';
import { isPlan, type TemplateKey, templateKeyOf } from './state';

/** Of a workout in the player, by when it was begun; of one without exercises, by its key. */
export const savingPlayedWorkout = (which: TemplateKey | undefined) => busyFlag(`saveWorkoutLoading ${which}`);

/** What the tries to save a plan from the player have left behind. */
const planKey = (draft: string) => `plan ${draft}`;

/**
 * The plan may have been changed since the workout was begun. Once it has been deleted, the workout is one of its own; so
 * is one from the player whose plan another phone has finished, since both have been performed. A dead line fails it: the
 * save would only take as long again.
 */
const withPresentPlan =
  (
    begun: WorkoutTemplate,
    draft: string | undefined,
  ): Thunk<Outcome<{ present: WorkoutTemplate; storedId?: number }>> =>
  async (dispatch, getState) => {
    const { id, ...own } = begun;
    const found = (present: WorkoutTemplate, storedId?: number) =>
      ({ error: false, payload: { present, storedId } }) as const;
    if (!id) return found(begun);
    const look = await callApi(dispatch, GetNotationService.load(id, 'workout'));
    if (look.error) {
      if (isGone(look.payload)) return found(own);
      return hasAnswered(look.payload) ? found(begun) : look;
    }
    const plan = look.payload.result as WorkoutData;
    if (entryStatus(plan) !== 'performed') return found({ ...begun, ...plan });
    const earlier = draft && traceOf(getState(), planKey(draft));
    const isOurs = !draft || (earlier && (earlier.id === id || shows(plan, earlier.fields)));
    return isOurs ? found({ ...begun, ...plan }, id) : found(own);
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
    const form = formOnTop();
    let workout = begun;
    const request: Thunk<Outcome<{ result: WorkoutSaveReply }>> = async () => {
      const found = await dispatch(withPresentPlan(begun, draft));
      if (found.error) return found;
      workout = { ...found.payload.present, ...performed };
      const sending = saveWorkoutOnce(workout, draft ? { draft } : { part: `performed ${which}`, form });
      if (!draft || !workout.id) return dispatch(outcomeOf(sending));
      const trace = { fields: fieldsOf(workout), id: found.payload.storedId };
      return dispatch(trying(planKey(draft), (_first, send) => send(trace, sending)));
    };
    const save = async () => {
      const tell = tellDisconnected('home.errors.save_workout_template');
      const { error, payload } = await dispatch(sendAndTell(request, tell));
      if (error) return undefined;
      onSaved(payload.result);
      const { coachinfo, title, activity } = workout;
      return { coachinfo, title, activity, achievements: payload.result.achievements };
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

/** A plan as it stands: null once it is gone. What a coach has scheduled has no id, and its day shows it until it is performed. */
const loadPlan =
  (plan: WorkoutTemplate): Thunk<WorkoutData | null | undefined> =>
  async (dispatch) => {
    if (plan.id) return dispatch(loadStoredEntry('workout', plan.id));
    if (!plan.date || !isPlan(plan)) return undefined;
    const day = await dispatch(load({ request: GetActivitiesService.loadForDate(plan.date, 'workout') }));
    const isIt = (entry: NotationRecord) => isSameEntry(entry, { type: 'workout', data: plan as WorkoutData });
    return day && ((day.diarynotations.find(isIt)?.data as WorkoutData | undefined) ?? null);
  };

/**
 * Whether a plan has been performed or deleted meanwhile, other than by a save that is still under way here. It is not over
 * as long as its workout in progress holds sets that were not sent.
 */
export const isPlanOver =
  (plan: WorkoutTemplate): Thunk<boolean> =>
  async (dispatch, getState) => {
    const stored = await dispatch(loadPlan(plan));
    const isDone = stored === null || stored?.status === 'performed';
    const isEnding = isBusy(getState(), savingPlayedWorkout(templateKeyOf(plan)));
    return isDone && !isEnding && !selectUnsent(getState(), { ...plan, workout_order: stored?.workout_order });
  };
