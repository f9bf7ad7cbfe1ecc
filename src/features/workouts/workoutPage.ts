/*
 * Turns workout data into what a page shows: titled figures and block headings. The two figure
 * functions list their candidates in display order, and `figures` drops those that have nothing to
 * show. A machine's duration is brought to seconds first, because its pace and its computed speed
 * both rest on it.
 */
import type { CardiogymActivity, LapData, WorkoutOrderItem, WorkoutTemplate } from '@/api/workouts/records';
import { config } from '@/config/config';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { amountText, distanceText, paceText, speedText } from '@/i18n/unitTexts';
import { numberOf } from '@/lib/numbers';
import { ownValue } from '@/lib/records';
import { textOf } from '@/lib/text';
import { getDistanceInLocalUnit } from '@/lib/units';
import type { Figure } from '@/ui/layout/StatsCard';

/**
 * `shown` is only tested for truthiness and never displayed, so a computed text such as a pace can
 * depend on the numbers behind it.
 */
type Candidate = [shown: unknown, title: string, value: string | number | undefined];

/**
 * A candidate falls out if `shown` is falsy or its text comes out empty. The filter sees texts and
 * not numbers, so a level of 0 survives as "0".
 */
const figures = (candidates: Candidate[]): Figure[] =>
  candidates
    .map(([shown, title, value]) => ({
      title,
      value: shown ? (typeof value === 'number' ? amountText(value) : textOf(value)) : '',
    }))
    .filter(({ value }) => value);

export function recordedValues(workout: WorkoutTemplate, unit?: string): Figure[] {
  const { distance = 0, duration = 0, kcal, pulse_average, pulse_max, borgscale } = workout;
  const bpm = strings('home.bpm');
  return figures([
    [distance, strings('home.distance'), distanceText(distance, unit)],
    [distance && duration, strings('home.pace'), paceText(distance, duration, unit)],
    [config.showKcal && kcal, strings('home.kcal'), kcal],
    [pulse_average, strings('home.average_pulse'), amountText(pulse_average, bpm)],
    [pulse_max, strings('home.max_pulse'), amountText(pulse_max, bpm)],
    [borgscale, strings('home.borgscale'), borgscale],
  ]);
}

const SECONDS_IN: Partial<Record<string, number>> = { minutes: 60, hours: 3600 };

/**
 * A missing or unlisted unit counts as seconds: 30 with "minutes" gives 1800, and 30 alone stays
 * 30. No usable duration gives 0.
 */
export const secondsOf = ({ duration, duration_unit = '' }: CardiogymActivity): number =>
  (numberOf(duration) ?? 0) * (ownValue(SECONDS_IN, duration_unit) ?? 1);

export function cardiogymValues(row: CardiogymActivity): Figure[] {
  const { distance = 0, distance_unit: unit = '', level, kcal } = row;
  const seconds = secondsOf(row);
  // With zero seconds the division below yields NaN or Infinity; this guard keeps such a speed,
  // and the pace, out of the figures.
  const moved = distance && seconds;
  // A row from the editor has no speed until the service has worked it out.
  const speed = row.speed || (distance / seconds) * 3600;
  return figures([
    [distance, strings('home.distance'), amountText(getDistanceInLocalUnit(distance, unit), unit)],
    [moved, strings('home.pace'), paceText(distance, seconds, unit)],
    [true, strings('home.level'), level ?? '-'],
    [moved, strings('home.speed'), speedText(speed, unit)],
    [row.kcal_calculated, strings('home.kcal'), kcal ?? 0],
  ]);
}

/** A block of rounds is headed by its title. Timed and untitled blocks are numbered instead. */
export const isNumbered = ({ duration, title }: LapData): boolean => Boolean(duration) || !title;

/** The heading of each block, at the block's place in the order. */
export function blockHeadings(order: readonly WorkoutOrderItem[]): (string | undefined)[] {
  // Only numbered blocks raise the count, so a titled block of rounds between two timed ones
  // leaves no gap: "Block 1", "Legs", "Block 2".
  let count = 0;
  return order.map((item) => {
    if (item.type !== 'lap') return undefined;
    return isNumbered(item.data) ? strings('workout.block_x', { count: ++count }) : shownName(item.data.title);
  });
}
