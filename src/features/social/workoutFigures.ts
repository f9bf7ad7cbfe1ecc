/*
 * Turns a workout of the feed into the titled figures of a stats card, in a fixed order, leaving
 * out those that have nothing to tell.
 */
import type { FeedWorkout } from '@/api/social/records';
import { config } from '@/config/config';
import { strings } from '@/i18n/strings';
import { loggedTime } from '@/i18n/times';
import { amountText, getDistanceUnitName, intensityText } from '@/i18n/unitTexts';
import { getDistanceInLocalUnit } from '@/lib/units';
import type { Figure } from '@/ui/layout/StatsCard';

export interface FigureOptions {
  /** Shows the points of a company challenge. */
  showScore?: boolean;
  /**
   * Used for both the conversion and the unit's name, so that number and name agree: 10 with miles
   * reads "6.2 mi".
   */
  distanceUnit?: string;
}

export function workoutFigures(workout: FeedWorkout, { showScore, distanceUnit }: FigureOptions): Figure[] {
  const { score, kcal, intensity } = workout;
  const time = loggedTime(workout.duration, workout.duration_unit);
  // A missing distance counts as 0 and so gets no figure.
  const distance = getDistanceInLocalUnit(workout.distance ?? 0, distanceUnit);
  // Entries that don't apply are null until the filter at the end. Intensity stays even when
  // unknown, with an empty value, and calories depend on the configuration alone: 0 reads "-".
  return [
    showScore && score ? { title: strings('score'), value: amountText(score) } : null,
    time.value > 0 ? { title: strings('home.time'), value: amountText(time.value, time.unit) } : null,
    distance > 0
      ? { title: strings('home.distance'), value: amountText(distance, getDistanceUnitName(distanceUnit)) }
      : null,
    config.showKcal ? { title: strings('home.calories'), value: kcal === 0 ? '-' : amountText(kcal) } : null,
    { title: strings('home.intensity'), value: intensity ? intensityText(intensity) : '' },
  ].filter((figure) => figure !== null);
}
