/*
 * Gathers the dialogs of the logging screens, so that those screens deal in plain values. The
 * pickers return their answer through a callback, while the confirmation and the question about a
 * future date are awaited. Durations cross this boundary as total seconds: they are split for the
 * picker and put together again from its answer.
 */
import type { Intensity } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { intensityText } from '@/i18n/unitTexts';
import { splitSeconds } from '@/lib/seconds';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { showAlert } from '@/platform/alert';
import { confirm, showMessage } from '@/store/dialogs';
import { readNumber } from './typed';

/** A text that is no number is ignored. So is an untouched one, which may be a rounded form of the value. */
export function askNumber(title: string, unit: string | undefined, shown: number, onAnswer: (value: number) => void) {
  // Compared as text later on, so the same number typed in another form, such as 22.0 for 22, does
  // not count as untouched.
  const startValue = String(shown);
  ReactNavigationActions.value_input({
    title,
    unit,
    startValue,
    callback({ value }) {
      const number = readNumber(value);
      if (number !== null && value !== startValue) onAnswer(number);
    },
  });
}

export const askDuration = (total: number, onAnswer: (seconds: number) => void) =>
  ReactNavigationActions.duration_picker({
    ...splitSeconds(total),
    header: strings('home.time'),
    setHours: true,
    setSeconds: true,
    // Undoes the split: 1 hour, 2 minutes and 5 seconds give (60 + 2) * 60 + 5 = 3725.
    callback: ({ hours, minutes, seconds }) => onAnswer((hours * 60 + minutes) * 60 + seconds),
  });

/**
 * There is no hours field, so the minutes may pass 59: 3900 seconds open as 65 minutes and 0
 * seconds. Without onDelete, as for a rest that is still to be added, the picker gets no delete
 * function.
 */
export const askRest = (header: string, total: number, onAnswer: (seconds: number) => void, onDelete?: () => void) =>
  ReactNavigationActions.duration_picker({
    header,
    minutes: Math.floor(total / 60),
    seconds: total % 60,
    setSeconds: true,
    setHours: false,
    callback: ({ minutes, seconds }) => onAnswer(minutes * 60 + seconds),
    deleteFunction: onDelete,
  });

/**
 * The labels are mapped from the values and so keep their order. The type parameter limits the
 * answer to the levels that were offered.
 */
export const askIntensity = <Level extends Intensity>(title: string, values: Level[], callback: (to: Level) => void) =>
  ReactNavigationActions.value_select({ title, values, labels: values.map(intensityText), callback });

/**
 * The reason is part of the text's key, so a new reason needs a text of that name. The header is
 * the same for all of them.
 */
export const warnOfNoDuration = (reason: 'time_zero' | 'time_missing' | 'times_missing') =>
  showMessage(strings('log_activity.time_missing_alert_header'), strings(`log_activity.${reason}_alert_text`));

export const confirmDelete = (question: string) =>
  confirm(strings('delete'), question, { yes: strings('delete'), destructive: true });

/** Resolves to nothing when the member cancels. */
export const askFutureStatus = () =>
  new Promise<'planned' | 'performed' | undefined>((resolve) =>
    showAlert(
      strings('log_activity.save_in_future_question_header'),
      strings('log_activity.save_in_future_question_text'),
      [
        { text: strings('log_activity.save_as_planned'), onPress: () => resolve('planned') },
        { text: strings('log_activity.save_as_performed'), onPress: () => resolve('performed') },
        { text: strings('cancel'), style: 'cancel', onPress: () => resolve(undefined) },
      ],
    ),
  );
