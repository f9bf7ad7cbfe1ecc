import type { NotationRecord, SchedulePlace } from '@/api/diary/records';
import { deleteNotation, deletePlannedTask, deletePlannedTest, deletePlannedWorkout } from '@/store/diary/deletes';
import { skipPlan } from '@/store/diary/skipPlan';
import type { Thunk } from '@/store/types';
import { cardData } from './entries';

/** The request that takes an entry out of the diary. Some entries belong to a program, and have none. */
export interface Removal {
  request: Thunk<unknown>;
  /** It removes a day of a program's schedule, not an entry of the member's own. */
  scheduled: boolean;
}

const ownEntry = ({ type, data }: NotationRecord): Removal => ({
  request: deleteNotation(type, data),
  scheduled: false,
});

const ownPlan = (entry: NotationRecord): Removal => ({
  request: skipPlan(entry.data.id ?? 0, deleteNotation(entry.type, entry.data)),
  scheduled: false,
});

function scheduledDay(remove: typeof deletePlannedWorkout, place?: SchedulePlace): Removal | undefined {
  if (!place?.scheduled_diaryscheme_id || !place.scheduled_day_id) return undefined;
  return { request: remove(place.scheduled_diaryscheme_id, place.scheduled_day_id), scheduled: true };
}

/** Skipping deletes on the server: no "skipped" status is written. */
export function skipPlannedNotation(entry: NotationRecord): Removal | undefined {
  switch (entry.type) {
    case 'workout':
      return scheduledDay(deletePlannedWorkout, entry.data.planned_workout_info) ?? ownPlan(entry);
    case 'test':
      return scheduledDay(deletePlannedTest, entry.data.planned_notation_info);
    case 'task':
      return scheduledDay(deletePlannedTask, entry.data.scheduled_notation_info);
    default:
      return undefined;
  }
}

export const deleteActivity = (entry: NotationRecord): Removal | undefined =>
  entry.data.scheduled_notation_info?.scheduled_diaryscheme_id ? undefined : ownEntry(entry);

export function deleteNote(entry: NotationRecord): Removal | undefined {
  const place = cardData(entry).planned_workout_info;
  if (!place?.scheduled_diaryscheme_id) return deleteActivity(entry);
  return { request: deletePlannedWorkout(place.scheduled_diaryscheme_id, place.scheduled_day_id), scheduled: true };
}
