import type { CardioRow, TorvaneData, WorkoutData } from '@/api/diary/records';
import { config } from '@/config/config';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { getDistanceUnitName, intensityText, weightText } from '@/i18n/unitTexts';
import { getDistanceInLocalUnit, getPaceInLocalUnit, getSpeedInLocalUnit } from '@/lib/units';
import type { Units } from './useUnits';

export interface Figure {
  title: string;
  value: string;
}

/** The figure in a list of its own, which is empty when the service has sent one of its ways to say "none". */
function figure<Value>(title: TextKey, value: Value | undefined, write: (value: Value) => string = String): Figure[] {
  return !value || value === '00:00' || value === '0.00' ? [] : [{ title: strings(title), value: write(value) }];
}

function tempoFigures({ distance, duration, pace, speed }: CardioRow, unit: string | undefined, gap: string): Figure[] {
  const length = getDistanceUnitName(unit);
  const perLength = `${gap}${strings('minutes_short')}/${length}`;
  return [
    ...figure('home.distance', distance, (km) => `${getDistanceInLocalUnit(km, unit)} ${length}`),
    ...figure('home.pace', pace, (given) =>
      distance && duration ? getPaceInLocalUnit(distance, duration, unit) + perLength : given,
    ),
    ...figure('home.speed', speed, (kmh) => `${getSpeedInLocalUnit(kmh, unit)} ${length}/${strings('hours_short')}`),
  ];
}

const followedBy = (unit?: string) => (value: number) => (unit ? `${value} ${unit}` : String(value));

const effortFigures = (row: CardioRow): Figure[] => [
  ...figure('home.intensity', row.intensity, intensityText),
  ...figure('home.borgscale', row.borgscale, followedBy(row.borgscale_unit)),
  ...figure('home.kcal', config.showKcal ? row.kcal : 0, followedBy(row.kcal_unit)),
];

export const workoutStats = (workout: WorkoutData, units: Units): Figure[] => [
  ...tempoFigures(workout, units.distance, ' '),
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
  ...figure('quantity', quantity),
  ...figure('engagement', engagement, intensityText),
];
