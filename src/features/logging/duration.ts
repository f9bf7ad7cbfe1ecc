export const DEFAULT_SECONDS = 3600;

/** A screen that has been open for longer than this is taken to have been open during the activity. */
const MEASURED_FROM_SECONDS = 300;

/** And one that lay open overnight is not. */
const MEASURED_TO_SECONDS = 8 * 3600;

export interface ChosenDuration {
  seconds: number;
  /** Absent for the default. */
  source?: 'input' | 'measured' | 'suggestion';
}

export function getDuration(entered: number | undefined, measured = 0, remembered = 0): ChosenDuration {
  if (entered) return { seconds: entered, source: 'input' };
  if (measured > MEASURED_FROM_SECONDS && measured < MEASURED_TO_SECONDS)
    return { seconds: measured, source: 'measured' };
  return remembered > 0 ? { seconds: remembered, source: 'suggestion' } : { seconds: DEFAULT_SECONDS };
}
