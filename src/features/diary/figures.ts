/*
 * Turns the data of workouts, cardio rows and torvane entries into title and value pairs for a
 * stats card. Each possible figure is a list of zero or one, and spreading these lists leaves the
 * missing ones out while keeping a fixed order.
 */
import type { CardioRow, TorvaneData, WorkoutData } from '@/api/diary/records';
import { config } from '@/config/config';
import type { Units } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { amountText, distanceText, intensityText, paceText, speedText, weightText } from '@/i18n/unitTexts';
import type { Figure } from '@/ui/layout/StatsCard';

/** The figure in a list of its own, which is empty when the service has sent one of its ways to say "none". */
function figure<Value>(title: TextKey, value: Value | undefined, write: (value: Value) => string): Figure[] {
  // A writer that returns an empty text drops the figure as well.
  const text = !value || value === '00:00' || value === '0.00' ? '' : write(value);
  return text ? [{ title: strings(title), value: text }] : [];
}

/**
 * The pace is worked out anew from distance and duration in the member's unit; the given one
 * decides whether it appears and stands in when nothing can be computed. An empty gap turns 09:41
 * min/mi into 09:41min/mi.
 */
const tempoFigures = ({ distance, duration, pace, speed }: CardioRow, unit?: string, gap = ' '): Figure[] => [
  ...figure('home.distance', distance, (km) => distanceText(km, unit)),
  ...figure('home.pace', pace, (given) => paceText(distance, duration, unit).replace(' ', gap) || given),
  ...figure('home.speed', speed, (kmh) => speedText(kmh, unit)),
];

const followedBy = (unit?: string) => (value: number) => amountText(value, unit);

/**
 * Hidden calories are passed as 0, which figure leaves out.
 */
const effortFigures = (row: CardioRow): Figure[] => [
  ...figure('home.intensity', row.intensity, intensityText),
  ...figure('home.borgscale', row.borgscale, followedBy(row.borgscale_unit)),
  ...figure('home.kcal', config.showKcal ? row.kcal : 0, followedBy(row.kcal_unit)),
];

/**
 * Clearing both units leaves bare numbers, so a borgscale of 13 reads 13.
 */
export const workoutStats = (workout: WorkoutData, units: Units): Figure[] => [
  ...tempoFigures(workout, units.distance),
  ...figure('home.average_pulse', workout.pulse_average, followedBy(strings('home.bpm'))),
  ...figure('home.max_pulse', workout.pulse_max, followedBy(strings('home.bpm'))),
  ...figure('notations.weight_lifted', workout.weight_lifted, (kg) => weightText(kg, units.weight)),
  ...effortFigures({ ...workout, borgscale_unit: undefined, kcal_unit: undefined }),
];

export const cardioStats = (row: CardioRow, units: Units): Figure[] => [
  ...tempoFigures(row, units.distance, ''),
  ...effortFigures(row),
];

export const torvaneStats = ({ quantity, engagement }: TorvaneData): Figure[] => [
  ...figure('quantity', quantity, amountText),
  ...figure('engagement', engagement, intensityText),
];
