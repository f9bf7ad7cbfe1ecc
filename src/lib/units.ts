import { twoDigits } from './days';
import { roundTo } from './numbers';

// Values are kept in kg, km and cm. `unit` is the member's preference; an unknown one counts as the kept unit.

const tenths = (timesTen: number) => Math.round(timesTen) / 10;

export const getDistanceInLocalUnit = (km: number, unit?: string): number =>
  tenths(km * (unit === 'miles' ? 6.21371 : 10));

export const getSpeedInLocalUnit = (kmPerHour: number, unit?: string): number =>
  getDistanceInLocalUnit(kmPerHour, unit);

export function getWeightInLocalUnit(kg: number, unit?: string): number {
  if (unit === 'lbs') return tenths(kg * 22.0462);
  return tenths(kg * (unit === 'stones' ? 1.57473 : 10));
}

export function getMeasurementInLocalUnit(cm: number, unit?: string): number {
  if (unit === 'inch') return tenths(cm * 3.93701);
  return roundTo(cm, unit === 'cm' ? 2 : 1);
}

export const getDistanceInKilometers = (value: number, unit?: string): number =>
  unit === 'miles' ? value * 1.60934 : value;

export function getWeightInKg(value: number, unit?: string): number {
  if (unit === 'lbs') return value * 0.453592;
  return unit === 'stones' ? value * 6.35029 : value;
}

export const getMeasurementInCm = (value: number, unit?: string): number => (unit === 'inch' ? value * 2.54 : value);

/** "mm:ss" per kilometre or mile. Nothing for a distance too short to show. */
export function getPaceInLocalUnit(km: number, seconds: number, unit?: string): string {
  const pace = Math.round(seconds / getDistanceInLocalUnit(km, unit));
  return Number.isFinite(pace) && pace > 0 ? `${twoDigits(Math.floor(pace / 60))}:${twoDigits(pace % 60)}` : '';
}
