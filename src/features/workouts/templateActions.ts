/*
 * Holds what the member can do with templates and library entries: copy, create, edit and delete.
 * Copies go through `copying`, which keeps one copy per template under way, and end in `saveCopy`.
 * Creating and editing first call `makeRoom`, then fill the current workout and only then open the
 * editor, which reads it from the store. Deletion splits on whether the entry came with an order.
 */
import { defaultExercisePicture } from '@/api/logging/iconAddresses';
import type { HubItem } from '@/api/workouts/hubRecords';
import type { WorkoutTemplate } from '@/api/workouts/records';
import { GetTemplateService } from '@/api/workouts/templateServices';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { pageOnTop } from '@/navigation/AppNavigation';
import type { OnEdited } from '@/navigation/params/logging';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { busyFlag, isBusy } from '@/store/busy';
import { loadActiveCoachProduct } from '@/store/coaching/activeProgram';
import { confirm, showFailure, showMessage, tellFailed } from '@/store/dialogs';
import { deleteKnowledge, deleteProduct, deleteWorkout } from '@/store/diary/deletes';
import { setWorkoutAsCurrent, updateCurrentWorkout } from '@/store/logging/currentWorkout';
import { makeRoom } from '@/store/logging/waitingDraft';
import { loadWorkoutTemplate } from '@/store/player/actions';
import { sendAndTell } from '@/store/sending';
import type { Thunk } from '@/store/types';
import { load, whileBusy } from '@/store/work';
import { loadHub } from '@/store/workouts/hub/actions';
import { saveNewTemplate } from '@/store/workouts/templates';

/** While a template is on its way to its editor. */
export const loadingTemplate = busyFlag('loadingTemplate');

/** A second press on a slow line means the same copy. */
const copying =
  (templateId: number | null | undefined, work: Thunk): Thunk =>
  async (dispatch, getState) => {
    // The id is part of the flag, so copies of different templates do not hold each other up,
    // while `copyWorkout` and `copyTemplate` share a flag for the same one. Workouts without an id
    // share one flag too.
    const busy = busyFlag(`copyingWorkout ${templateId}`);
    if (!isBusy(getState(), busy)) await dispatch(whileBusy(busy, work));
  };

/**
 * `template_id` is taken out of the workout, so the copy is saved without pointing at its
 * original.
 */
const saveCopy =
  ({ template_id: _, ...workout }: WorkoutTemplate, onSeen?: () => void): Thunk =>
  async (dispatch) => {
    const { title, template_name, activity } = workout;
    // Takes the first name that is not empty and adds the translated suffix in brackets. With the
    // title 'Legs' and no `template_name`, both fields become 'Legs' plus the suffix; with no name
    // at all, only the bracketed suffix is left.
    const marked = (name: string | undefined) =>
      `${name || title || template_name || activity || ''}(${strings('workout.a_copy')})`;
    const copy = { ...workout, title: marked(title), template_name: marked(template_name) };
    // A failed save ends here, so the message never claims a copy that was not stored.
    if (!(await dispatch(saveNewTemplate(copy)))) return;
    // Not awaited: the message need not wait for the list to show the copy.
    void dispatch(loadHub());
    showMessage(strings('workout.copy_title'), strings('workout.copy_message'), onSeen);
  };

/** Saves a copy among the member's own templates, and says so. `onSeen` follows that message. */
export const copyWorkout = (workout: WorkoutTemplate, onSeen?: () => void) =>
  copying(workout.template_id, saveCopy(workout, onSeen));

export const editWorkout =
  (workout: WorkoutTemplate, callback?: OnEdited): Thunk =>
  async (dispatch) => {
    // The current workout is about to be replaced, so a refusal here must end the action before
    // anything is overwritten.
    if (!(await dispatch(makeRoom()))) return;
    // Has to come before the navigation, which passes only the mode and the callback and not the
    // workout.
    dispatch(setWorkoutAsCurrent(workout));
    ReactNavigationActions.logActivity({ editMode: true, callback });
  };

export const createTemplate = (): Thunk => async (dispatch) => {
  if (!(await dispatch(makeRoom()))) return;
  // A `template_id` of null together with the status `template` marks a template that has not been
  // stored yet. The empty lists and zeros give the editor definite values to start from.
  dispatch(
    updateCurrentWorkout({
      type: 'strength',
      title: '',
      activity: 'Strength training',
      distance: 0,
      duration: 0,
      date: today(),
      intensity: 'normal',
      cardiogym_activities: [],
      workout_order: [],
      status: 'template',
      template_id: null,
      header_url: defaultExercisePicture(),
    }),
  );
  ReactNavigationActions.logActivity();
};

export const copyTemplate = (templateId: number) =>
  copying(templateId, async (dispatch) => {
    // Taken before the request, so that it stands for the page on which the copy was asked for,
    // not the one on top when the answer arrives.
    const page = pageOnTop();
    const request = sendAndTell(GetTemplateService.workout(templateId), tellFailed('connection_error'));
    const template = await dispatch(load({ request }));
    // Without a template there is nothing to save. Otherwise the saving is handed to `page.goOn`,
    // and awaiting it keeps the copy marked as busy until it is done.
    if (template) await page.goOn(() => dispatch(saveCopy(template)));
  });

export const editTemplate =
  (templateId: number, callback: OnEdited): Thunk =>
  async (dispatch) => {
    // Noted before the load for the same reason; the check after the wait then refers to the page
    // where editing began.
    const { isOnTop } = pageOnTop();
    const template = await dispatch(whileBusy(loadingTemplate, loadWorkoutTemplate(templateId, showFailure)));
    // The member may have begun to log something else, which this would take the place of.
    if (template && isOnTop()) await dispatch(editWorkout(template, callback));
  };

/** What came with a purchase goes only with all of it, perhaps a program that the member is following. */
const deletePurchase =
  (id: number, itemName: string): Thunk =>
  async (dispatch, getState) => {
    const { programs, programCount } = getState().home;
    const held = programs.find((program) => program.id === id)?.name;
    // A program can be missing from the list merely because not all are loaded. With 10 held of
    // 14, an unknown id may be among the other 4 and is looked up; with 14 of 14 it is no program,
    // and no request is made.
    const mayBeProgram = !held && programs.length < programCount;
    const program = mayBeProgram ? (await dispatch(loadActiveCoachProduct(id, true)))?.product : held;
    // The question names the whole program if one was found, so the member sees what else would
    // go. Otherwise it falls back to the name of the entry.
    const question = strings('workouts.removes_purchase', { name: program || itemName });
    const answers = { yes: strings('delete'), destructive: true };
    if (await confirm(strings('notations.delete_confirmation'), question, answers)) await dispatch(deleteProduct(id));
  };

const deleteEntry =
  ({ order_id, name }: HubItem, deleteOwn: Thunk<unknown>): Thunk =>
  async (dispatch) => {
    // A purchased entry takes this path alone: `deleteOwn` is never dispatched for it, and the
    // confirmation comes from `deletePurchase`.
    if (order_id) return dispatch(deletePurchase(order_id, name));
    await dispatch(deleteOwn);
    // The hub is loaded again after the deletion has finished; started earlier, it could still
    // bring the entry back into the list.
    await dispatch(loadHub());
  };

/**
 * `deleteWorkout` only builds the thunk here. Whether it is dispatched is decided in
 * `deleteEntry`.
 */
export const deleteHubWorkout = (item: HubItem) => deleteEntry(item, deleteWorkout(item.template_id));

export const deleteHubKnowledge = (item: HubItem) => deleteEntry(item, deleteKnowledge(item.template_id, item.type));
