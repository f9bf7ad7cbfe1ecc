import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { pageOnTop } from '@/navigation/AppNavigation';
import { startInAppReview } from '@/platform/inAppReview';
import { showMessage, wantsRetry } from '@/store/dialogs';
import { saveExerciseDataInStorage } from '@/store/logging/exerciseHistory';
import { saveDurationForExercise } from '@/store/logging/remembered';
import { saveTemplate, saveWorkout, withLatest } from '@/store/logging/saveWorkouts';
import { savingDraft } from '@/store/logging/saving';
import type { CurrentWorkout } from '@/store/logging/state';
import type { Thunk } from '@/store/types';
import { whileBusy } from '@/store/work';
import { templateOf } from '@/store/workouts/templateOf';
import { updateTemplate } from '@/store/workouts/templates';
import { askFutureStatus, warnOfNoDuration } from './prompts';

/** The photos that were added and removed in this visit. They are no part of the record. */
export interface PhotoEdits {
  addedImages: string[];
  deletedImageIds: number[];
}

export const NO_PHOTO_EDITS: PhotoEdits = { addedImages: [], deletedImageIds: [] };

/** Workouts without an activity type share one remembered duration. */
export const durationKeyOf = (record: Pick<CurrentWorkout, 'activity_id'>): number => record.activity_id ?? -1;

export const activityName = ({ type, activity = '' }: CurrentWorkout): string =>
  type === 'cardiogym' ? strings('log_activity.activity_type.cardiogym') : activity;

interface Saved {
  as: 'activity' | 'newTemplate' | 'changedTemplate';
  /** An activity that was to be kept as a template too. */
  andTemplate?: boolean;
  record: CurrentWorkout;
}

/** The record as it is to be sent, or nothing when the member has more to do or has thought better of it. */
async function complete(
  workout: CurrentWorkout,
  seconds: number,
  isTemplate: boolean,
): Promise<CurrentWorkout | undefined> {
  const record = { ...workout, duration: seconds || workout.duration };
  if (isTemplate || workout.saveAsTemplate) record.template_name ||= activityName(workout);

  if (workout.type === 'cardiogym') {
    const rows = workout.cardiogym_activities ?? [];
    if (rows.some(({ duration }) => !duration)) return void warnOfNoDuration('times_missing');
    record.duration = rows.reduce((sum, { duration = 0 }) => sum + duration, 0);
  } else if (seconds) {
    void saveDurationForExercise(seconds, durationKeyOf(workout));
  }

  void startInAppReview();
  if (workout.status !== 'performed' || !workout.date || workout.date <= today()) return record;
  const status = await askFutureStatus();
  return status && { ...record, status };
}

/** Tells what was saved, or nothing when the screen must stay as it is. */
export const saveCurrentWorkout =
  (seconds: number, { addedImages, deletedImageIds }: PhotoEdits, editMode = false): Thunk<Saved | undefined> =>
  async (dispatch, getState) => {
    // The member may leave, and begin another, before the answer.
    const { currentWorkout: workout, draftNumber } = getState().training;
    if (!workout) return undefined;
    // A workout that was planned from a template has both ids. Editing it must leave the template alone.
    const changedId = editMode && !workout.id ? workout.template_id : undefined;
    const record = await complete(workout, seconds, !!changedId || workout.status === 'template');
    if (!record) return undefined;
    const sending = <Result>(work: Thunk<Result>) => dispatch(whileBusy(savingDraft(draftNumber), work));

    if (changedId) {
      const page = pageOnTop();
      const template = await sending(withLatest(record));
      if (!template) return undefined;
      const updating = updateTemplate(changedId, template, addedImages, deletedImageIds);
      const updated = await page.goOn(() => sending(updating));
      return updated ? { as: 'changedTemplate', record: template } : undefined;
    }
    if (record.status === 'template') {
      return (await sending(saveTemplate(record, addedImages, draftNumber)))
        ? { as: 'newTemplate', record }
        : undefined;
    }

    // The record is cleared even when a template is to follow: whatever becomes of that, it is never offered again.
    const latest = await sending(withLatest(record));
    if (!latest) return undefined;
    const { saveAsTemplate, ...entry } = latest;
    for (;;) {
      const saved = await sending(saveWorkout(entry, addedImages, draftNumber, deletedImageIds));
      if (saved) break;
      // Another phone has deleted it.
      if (saved === null) return void showMessage(strings('failed'), strings('errors.14'));
      if (!(await wantsRetry(strings('connection_error')))) return undefined;
    }
    void saveExerciseDataInStorage(entry.workout_order ?? [], true);
    if (saveAsTemplate) await sending(saveTemplate(templateOf(entry), addedImages, draftNumber));
    return { as: 'activity', andTemplate: saveAsTemplate, record: entry };
  };
