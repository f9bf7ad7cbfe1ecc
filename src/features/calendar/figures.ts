import { config } from '@/config/config';
import { nounInSentence } from '@/i18n/nouns';
import { strings } from '@/i18n/strings';
import { getDistanceUnitName } from '@/i18n/unitTexts';
import { getDistanceInLocalUnit } from '@/lib/units';
import type { CardData } from './entries';

export interface Figure {
  name: 'duration' | 'distance' | 'kcal';
  text: string;
}

export interface Stat {
  title: string;
  value: string | number;
  unit?: string;
}

/** More than a minute is told in whole minutes; anything else as the entry gives it. */
export function durationOf({ duration, duration_unit: unit }: CardData): { value?: number; unit?: string } {
  if (duration && duration > 60 && unit === 'seconds') {
    return { value: Math.floor(duration / 60), unit: strings('minutes_short') };
  }
  return { value: duration, unit };
}

/** The figures under the title of an image card. With `showScore` the score takes the place of the calories. */
export function figuresOf(data: CardData, showScore: boolean, distanceUnit?: string): Figure[] {
  const { distance, kcal, score } = data;
  const duration = durationOf(data);
  const figures: Figure[] = [];
  const add = (name: Figure['name'], value: number, unit = '') =>
    figures.push({ name, text: `${value} ${unit}`.trim() });

  if (duration.value && duration.value > 0) add('duration', duration.value, duration.unit);
  if (distance) add('distance', getDistanceInLocalUnit(distance, distanceUnit), getDistanceUnitName(distanceUnit));
  if (showScore && score) add('kcal', score, nounInSentence(strings('score')));
  if (!showScore && config.showKcal && kcal && kcal > 0) add('kcal', kcal, 'kcal');
  return figures;
}

/** The columns at the right of a workout card. */
export function statsOf({ distance = 0, distance_unit = '', pace, pulse_average, kcal = 0 }: CardData): Stat[] {
  if (distance && pace && pace !== '00:00') {
    return [
      { title: distance_unit, value: distance },
      { title: strings('home.pace'), value: pace },
    ];
  }
  if (!config.showKcal) return [];
  const calories = { title: strings('home.calories'), value: kcal, unit: 'k' };
  if (pulse_average) return [{ title: strings('home.distance'), value: distance }, calories];
  return kcal ? [calories] : [];
}
