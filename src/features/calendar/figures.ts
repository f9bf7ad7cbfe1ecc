/*
 * Turns the data of a diary entry into the short texts and numbers that its card shows.
 * `figuresOf` lists every candidate in a fixed order and drops the empty ones, while `statsOf`
 * picks one set of columns by which values are present. Both also read the app's config, so the
 * entry alone does not decide whether calories appear.
 */
import { config } from '@/config/config';
import { nounInSentence } from '@/i18n/nouns';
import { strings } from '@/i18n/strings';
import { loggedTime } from '@/i18n/times';
import { amountText, distanceText } from '@/i18n/unitTexts';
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

/** The figures under the title of an image card. With `showScore` the score takes the place of the calories. */
export function figuresOf(data: CardData, showScore: boolean, distanceUnit?: string): Figure[] {
  const { distance, kcal, score } = data;
  const duration = loggedTime(data.duration, data.duration_unit);
  const figures: Figure[] = [
    { name: 'duration', text: duration.value > 0 ? amountText(duration.value, duration.unit) : '' },
    { name: 'distance', text: distance ? distanceText(distance, distanceUnit) : '' },
    { name: 'kcal', text: showScore && score ? amountText(score, nounInSentence(strings('score'))) : '' },
    { name: 'kcal', text: !showScore && config.showKcal && kcal && kcal > 0 ? amountText(kcal, 'kcal') : '' },
  ];
  // An empty text marks a figure that does not apply. The two 'kcal' rows exclude each other
  // through `showScore`, so at most one of them is left.
  return figures.filter(({ text }) => text);
}

/** The columns at the right of a workout card. */
export function statsOf({ distance = 0, distance_unit = '', pace, pulse_average, kcal = 0 }: CardData): Stat[] {
  // Distance 5 with pace '05:30' gives distance and pace, without calories; a pace of '00:00'
  // counts as none.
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
