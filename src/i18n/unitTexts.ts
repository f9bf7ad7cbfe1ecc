import { getWeightInLocalUnit } from '@/lib/units';
import { findString, strings } from './strings';

export const getDistanceUnitName = (unit?: string): string =>
  strings(unit === 'miles' ? 'miles_short' : 'kilometers_short');

export function getWeightUnitName(unit?: string): string {
  if (unit === 'lbs') return strings('home.measurements.pounds');
  return strings(unit === 'stones' ? 'home.measurements.stones' : 'home.measurements.kg');
}

/** Kilograms in the member's own unit: "22.5 kg". */
export const weightText = (kg: number | string | null | undefined, unit?: string): string =>
  `${getWeightInLocalUnit(Number(kg) || 0, unit)} ${getWeightUnitName(unit)}`;

/** The symbol. The texts of the unit settings name the system ("Metric"), and cannot follow a number. */
export const getMeasurementUnitName = (unit?: string): string => (unit === 'inch' ? 'in' : 'cm');

export const secondsText = (seconds?: number | string | null): string => `${seconds ?? 0} ${strings('seconds_short')}`;

const ACTIVITY_KINDS = ['sport', 'strength', 'cardio', 'cardiogym', 'class'] as const;

export function getActivityTypeText(kind: string): string {
  const known = ACTIVITY_KINDS.find((each) => each === kind);
  return known ? strings(`log_activity.activity_type.${known}`) : kind;
}

export const intensityText = (level: string): string => findString(`workout.workout_intensity.${level}`) ?? level;

/** More than a minute is shown in whole minutes; anything else with the unit that the service gave it. */
export function formatNotationDuration(value: number, unit = ''): string {
  if (value > 60 && unit === 'seconds') return `${Math.floor(value / 60)} ${strings('minutes_short')}`;
  return value === 0 ? '- ' : `${value} ${unit}`;
}
