import { numberOf, roundTo } from '@/lib/numbers';
import { textOf } from '@/lib/text';
import {
  getDistanceInLocalUnit,
  getMeasurementInLocalUnit,
  getPaceInLocalUnit,
  getSpeedInLocalUnit,
  getWeightInLocalUnit,
} from '@/lib/units';
import { currentLocale, findString, strings } from './strings';
import type { TextKey } from './types';
import { writeNumber } from './writeNumber';

// Values are kept in kg, km and cm. `unit` is the member's preference. What is no number gives the empty text.

/** A value from a service, which may send a number as a text. */
export type Amount = number | string | null | undefined;

export const getDistanceUnitName = (unit?: string): string =>
  strings(unit === 'miles' ? 'miles_short' : 'kilometers_short');

export function getWeightUnitName(unit?: string): string {
  if (unit === 'lbs') return strings('home.measurements.pounds');
  return strings(unit === 'stones' ? 'home.measurements.stones' : 'home.measurements.kg');
}

/** The symbol. The texts of the unit settings name the system ("Metric"), and cannot follow a number. */
export const getMeasurementUnitName = (unit?: string): string => (unit === 'inch' ? 'in' : 'cm');

/** As the member's language writes it: "7,5" or "68 670". */
export const numberText = (value: number | string = ''): string => writeNumber(value, currentLocale());

/** "140 bpm", or the number alone. */
export function amountText(value: Amount, unit = ''): string {
  const number = numberOf(value);
  return number === undefined ? '' : `${numberText(number)} ${unit}`.trim();
}

/** For a figure above a narrow bar: "12.3k", and from a hundred thousand on "123k". */
export const thousandsText = (value: number): string => `${numberText(roundTo(value / 1000, value < 99_950 ? 1 : 0))}k`;

/** "499 SEK", or "499,50 SEK". */
export function moneyText(value: Amount, currency = ''): string {
  const amount = roundTo(numberOf(value) ?? Number.NaN, 2);
  if (Number.isNaN(amount)) return '';
  return `${numberText(Number.isInteger(amount) ? amount : amount.toFixed(2))} ${currency}`.trim();
}

/** "1 step", "8,000 steps": a text with plural forms. */
export function countText(key: TextKey, value: Amount): string {
  const count = numberOf(value);
  return count === undefined ? '' : strings(key, { count });
}

const inLocalUnit =
  (convert: (value: number, unit?: string) => number, unitName: (unit?: string) => string) =>
  (value: Amount, unit?: string): string =>
    amountText(convert(numberOf(value) ?? Number.NaN, unit), unitName(unit));

/** What English writes without a blank has one in the other languages: "45%" and "45 %". */
const gap = () => (currentLocale() === 'en' ? '' : '\u00a0');

/** "45%". */
export const percentText = (percent: number): string => `${numberText(percent)}${gap()}%`;

/** "w.19", or "KW 19". */
export const weekText = (week: number | string): string => strings('week_short_dot') + gap() + week;

/** For under a narrow bar, where the German "KW 19" would touch the next one: there it is the number alone. */
export const shortWeekText = (week: number | string): string =>
  currentLocale() === 'de' ? String(week) : weekText(week);

/** "22.5 kg". */
export const weightText = inLocalUnit(getWeightInLocalUnit, getWeightUnitName);

/** "80.5 cm". */
export const measurementText = inLocalUnit(getMeasurementInLocalUnit, getMeasurementUnitName);

/** "10.3 km". */
export const distanceText = inLocalUnit(getDistanceInLocalUnit, getDistanceUnitName);

/** "12.5 km/h". */
export const speedText = inLocalUnit(
  getSpeedInLocalUnit,
  (unit) => `${getDistanceUnitName(unit)}/${strings('hours_short')}`,
);

/** "05:41 min/km". Nothing for a distance that is too short to have a pace. */
export function paceText(km: Amount, seconds: Amount, unit?: string): string {
  const pace = getPaceInLocalUnit(numberOf(km) ?? 0, numberOf(seconds) ?? 0, unit);
  return pace && `${pace} ${strings('minutes_short')}/${getDistanceUnitName(unit)}`;
}

const ACTIVITY_KINDS = ['sport', 'strength', 'cardio', 'cardiogym', 'class'] as const;

export function getActivityTypeText(kind: string): string {
  const known = ACTIVITY_KINDS.find((each) => each === kind);
  return known ? strings(`log_activity.activity_type.${known}`) : textOf(kind);
}

export const intensityText = (level: string): string =>
  findString(`workout.workout_intensity.${level}`) ?? textOf(level);
