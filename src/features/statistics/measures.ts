import { strings } from '@/i18n/strings';
import { hoursText } from '@/i18n/times';
import {
  amountText,
  countText,
  distanceText,
  getDistanceUnitName,
  getWeightUnitName,
  weightText,
} from '@/i18n/unitTexts';
import { roundTo } from '@/lib/numbers';
import { getDistanceInLocalUnit, getWeightInLocalUnit } from '@/lib/units';
import type { StatisticKey } from '@/resources/__base/config';

/** How a statistic's values are shown. Charts, axes, figures and lists all ask here, so that they agree. */
export interface Measure {
  /** The height of a value in a chart. */
  inUnit: (value: number) => number;
  /** A height as it stands beside the axis. */
  axisText: (height: number) => string;
  /** "6.2 mi", "1h 30m". What is only counted has no unit. */
  text: (value: number) => string;
  /** The same with what is counted, for where nothing else tells: "4 workouts". */
  fullText?: (value: number) => string;
}

/** To whole minutes. */
export const trainedTimeText = (seconds: number) => hoursText(Math.round(seconds / 60) * 60);

/** The best value of a feeling is 0, and a good one stands high. */
export const getInvertedFormValue = (value: number) => 10 - value;

const counted: Measure = {
  inUnit: (count) => count,
  axisText: (height) => amountText(height),
  text: (count) => amountText(Math.round(count)),
};

export function measureOf(statistic: StatisticKey, units: { distance?: string; weight?: string }): Measure {
  switch (statistic) {
    case 'minutes_trained':
      return {
        inUnit: (seconds) => seconds / 60,
        axisText: (minutes) =>
          minutes < 60
            ? `${minutes}${strings('statistics.m')}`
            : `${amountText(minutes / 60)}${strings('statistics.h')}`,
        text: trainedTimeText,
      };
    case 'distance':
      return {
        inUnit: (km) => getDistanceInLocalUnit(km, units.distance),
        axisText: (height) => amountText(height, getDistanceUnitName(units.distance)),
        text: (km) => distanceText(km, units.distance),
      };
    case 'weight':
    case 'weight_lifted':
      return {
        inUnit: (kg) => getWeightInLocalUnit(kg, units.weight),
        axisText: (height) => amountText(height, getWeightUnitName(units.weight)),
        text: (kg) => weightText(kg, units.weight),
      };
    case 'steps':
      return {
        ...counted,
        fullText: (count) => countText('statistics.x_steps', Math.round(count)),
        axisText: (height) =>
          height < 1000 ? String(height) : `${amountText(roundTo(height / 1000, 1))}${strings('statistics.k')}`,
      };
    case 'workouts':
      return { ...counted, fullText: (count) => strings('statistics.x_workouts', { count: Math.round(count) }) };
    case 'form':
      return { ...counted, inUnit: getInvertedFormValue, text: (value) => amountText(getInvertedFormValue(value)) };
    default:
      return counted;
  }
}
