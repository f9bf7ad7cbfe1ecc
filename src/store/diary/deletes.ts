/*
 * Builds the actions that delete diary entries, library items and coach programs, all of them run
 * by `save`. Entries go through `deleteEntry`, which takes the entry out of the store and then has
 * the notations updated. An entry is known by its id or, while only a program has scheduled it, by
 * its place there. Failures are told by `tellDisconnected`, so several with the same text share
 * one open alert.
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
import { type BusyFlag, busyFlag } from '../busy';
import { tellDisconnected } from '../dialogs';
import { deletion } from '../sending';
import { save } from '../work';
import { loadHub } from '../workouts/hub/actions';
import { type EntryKey, NOTATION_DELETED } from './reducer';
import { updateNotations } from './updateNotations';

/** While something leaves the member's library. */
export const deletingFromLibrary = busyFlag('deletingFromLibrary');

/**
 * `failure` completes the key of the text: "delete_workout" gives "home.errors.delete_workout".
 */
const deleteEntry = (
  entry: EntryKey,
  request: RequestDescriptor<{ result?: unknown }>,
  failure: 'delete_notation' | 'delete_workout' = 'delete_notation',
  busy?: BusyFlag,
) =>
  save({
    busy,
    request: deletion(request),
    // The entry is removed first, so it stays away even when the reload after it fails.
    saved: () => (dispatch) => {
      dispatch(NOTATION_DELETED(entry));
      dispatch(updateNotations());
    },
    tell: tellDisconnected(`home.errors.${failure}`),
  });

/**
 * A scheduled entry has no id yet, so the schedule and the day together tell which one is meant.
 */
const scheduled = (type: string, scheduled_diaryscheme_id: number, scheduled_day_id: number): EntryKey => ({
  type,
  data: { scheduled_notation_info: { scheduled_diaryscheme_id, scheduled_day_id } },
});

export const deleteNotation = (type: string, data: NotationKey) =>
  deleteEntry({ type, data }, DeleteNotationService.delete(type, data));

export const deletePlannedTask = (scheduleId: number, dayId: number) =>
  deleteEntry(scheduled('task', scheduleId, dayId), DeleteTaskService.deletePlanned(scheduleId, dayId));

export const deletePlannedTest = (scheduleId: number, dayId: number) =>
  deleteEntry(scheduled('test', scheduleId, dayId), DeleteTestService.deletePlanned(scheduleId, dayId));

export const deletePlannedWorkout = (scheduleId: number, dayId: number) =>
  deleteEntry(
    scheduled('workout', scheduleId, dayId),
    DeletePlannedWorkoutService.delete(scheduleId, dayId),
    'delete_workout',
  );

/** Takes the id of a workout in the diary, or of a template. */
export const deleteWorkout = (id: number) =>
  deleteEntry(
    { type: 'workout', data: { id } },
    DeleteWorkoutService.delete(id),
    'delete_workout',
    deletingFromLibrary,
  );

/**
 * Made once for both deletions below, but its text is looked up only when a failure is told.
 */
const tellProductStays = tellDisconnected('home.errors.delete_product');

export const deleteKnowledge = (id: number, kind = 'image') =>
  save({
    busy: deletingFromLibrary,
    request: deletion(DeleteKnowledgeService.delete(id, kind)),
    tell: tellProductStays,
  });

/** Leaves a coach program, which takes its plans out of the diary. */
export const deleteProduct = (id: number | string) =>
  save({
    busy: deletingFromLibrary,
    request: deletion(DeleteProductService.delete(id)),
    // The plans that go with the program are not known here, so no single entry is removed and the
    // reload has to bring the new state. The hub loads on its own, without holding up the answer.
    saved: () => (dispatch) => {
      void dispatch(loadHub());
      dispatch(updateNotations(null, true));
    },
    tell: tellProductStays,
  });
