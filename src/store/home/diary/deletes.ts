/*
 * Deletes diary entries and things the member owns, with each request going through `operation`,
 * which also carries the alert for a failure. Diary entries share `deleteEntry`: on success it
 * files `NOTATION_DELETED` with the key of the entry and then dispatches `updateNotations`.
 * Knowledge and coach programs share `deleteOwned`, which files no action of its own, so
 * `deleteProduct` starts its own reloads afterwards.
 */
import {
  DeleteKnowledgeService,
  DeleteNotationService,
  DeletePlannedWorkoutService,
  DeleteProductService,
  DeleteTaskService,
  DeleteTestService,
  DeleteWorkoutService,
  type NotationKey,
} from '@/api/diary/notationServices';
import type { RequestDescriptor } from '@/api/request';
import { strings } from '@/i18n/strings';
import type { Thunk } from '../../types';
import type { BusyFlag } from '../busy';
import { loadHub } from '../hub/actions';
import { operation } from '../kinds';
import { type EntryKey, NOTATION_DELETED } from './reducer';
import { updateNotations } from './updateNotations';

// Each returns true when it is done. After a failure the member is told, and nothing is returned.

const deleteEntry =
  (entry: EntryKey, request: RequestDescriptor, busy?: BusyFlag): Thunk<true | undefined> =>
  async (dispatch) => {
    // The busy flag also picks the wording. Planned tasks and tests pass no flag, so they get the
    // general text for entries.
    const isWorkout = busy === 'deletingWorkout' || busy === 'deletingPlannedWorkout';
    const alert = strings(isWorkout ? 'home.errors.delete_workout' : 'home.errors.delete_notation');
    // A falsy reply means failure, and leaving here keeps the follow-up from running for an entry
    // that still exists.
    if (!(await dispatch(operation({ busy, request, alert, done: () => NOTATION_DELETED(entry) })))) return undefined;
    dispatch(updateNotations());
    return true;
  };

/**
 * Builds the key of a planned entry, which is found by its schedule and day instead of an id:
 * `scheduled('task', 12, 3)` gives type `task` with schedule 12 and day 3.
 */
const scheduled = (type: string, scheduled_diaryscheme_id: number, scheduled_day_id: number): EntryKey => ({
  type,
  data: { scheduled_notation_info: { scheduled_diaryscheme_id, scheduled_day_id } },
});

export const deleteNotation = (type: string, data: NotationKey) =>
  deleteEntry({ type, data }, DeleteNotationService.delete(type, data), 'deletingItem');

export const deletePlannedTask = (scheduleId: number, dayId: number) =>
  deleteEntry(scheduled('task', scheduleId, dayId), DeleteTaskService.deletePlanned(scheduleId, dayId));

export const deletePlannedTest = (scheduleId: number, dayId: number) =>
  deleteEntry(scheduled('test', scheduleId, dayId), DeleteTestService.deletePlanned(scheduleId, dayId));

export const deletePlannedWorkout = (scheduleId: number, dayId: number) =>
  deleteEntry(
    scheduled('workout', scheduleId, dayId),
    DeletePlannedWorkoutService.delete(scheduleId, dayId),
    'deletingPlannedWorkout',
  );

/** Takes the id of a workout in the diary, or of a template. */
export const deleteWorkout = (id: number) =>
  deleteEntry({ type: 'workout', data: { id } }, DeleteWorkoutService.delete(id), 'deletingWorkout');

/**
 * Narrows whatever `operation` returns to true or undefined, so that callers can test it without
 * knowing the reply.
 */
const deleteOwned =
  (busy: BusyFlag, request: RequestDescriptor): Thunk<true | undefined> =>
  async (dispatch) =>
    (await dispatch(operation({ busy, request, alert: strings('home.errors.delete_product') }))) ? true : undefined;

export const deleteKnowledge = (id: number, kind = 'image') =>
  deleteOwned('deletingKnowledge', DeleteKnowledgeService.delete(id, kind));

/** Leaves a coach program, which takes its plans out of the diary. */
export const deleteProduct =
  (id: number | string): Thunk<true | undefined> =>
  async (dispatch) => {
    if (!(await dispatch(deleteOwned('deletingProduct', DeleteProductService.delete(id))))) return undefined;
    // Not awaited, so the caller hears of the deletion without waiting for the hub, and a failed
    // reload cannot change the result.
    void dispatch(loadHub());
    dispatch(updateNotations(null, true));
    return true;
  };
