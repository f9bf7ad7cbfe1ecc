/*
 * Turns a logged entry into the texts, picture and figures that a card shows. byKind picks what is
 * special to the entry's type, and cardFace lays that over defaults that hold for every type: the
 * entry's title, its day and its own picture. Both work from their arguments and keep no state, so
 * the caller has to pass the current units.
 */
import type { NotationRecord, WeightData, WorkoutData } from '@/api/diary/records';
import { entryPictureUrl } from '@/api/logging/iconAddresses';
import { config } from '@/config/config';
import type { Units } from '@/features/common/useUnits';
import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { formatNotationDuration } from '@/i18n/times';
import { amountText, countText, distanceText, intensityText } from '@/i18n/unitTexts';
import { textOf } from '@/lib/text';
import { getWeightInLocalUnit } from '@/lib/units';
import type { Figure } from '@/ui/layout/StatsCard';
import { entryTitle } from './entryTitle';

export interface CardFace {
  title: string;
  subtitle?: string;
  /** The member's own words. */
  description?: string;
  picture?: string;
  figures: Figure[];
}

/**
 * Gives a list of one figure or of none, so that callers can spread the result and a missing value
 * leaves no empty box. A number of 0 is handed on as null, not formatted as a zero.
 */
function figure(title: string, value: string | number | false | undefined): Figure[] {
  const text = typeof value === 'number' ? amountText(value || null) : textOf(value);
  return text ? [{ title, value: text }] : [];
}

/**
 * Each `value && format(value)` lets a missing or zero value fall through to figure, so the
 * formatters only ever get a real amount. The calories appear only where the configuration shows
 * them.
 */
const workoutBoxes = ({ duration, duration_unit, distance, kcal, intensity }: WorkoutData, units: Units) => [
  ...figure(strings('home.time'), duration && formatNotationDuration(duration, duration_unit)),
  ...figure(strings('home.distance'), distance && distanceText(distance, units.distance)),
  ...figure(strings('home.calories'), config.showKcal && kcal),
  ...figure(strings('home.intensity'), intensity && intensityText(intensity)),
];

/**
 * Unlike the workout's figures, a falsy value here becomes a dash, which keeps the box in its
 * place. A missing change is converted as 0.
 */
const weightBoxes = ({ value, change, bmi }: WeightData, units: Units) => [
  ...figure(strings('home.weight'), getWeightInLocalUnit(value, units.weight) || '-'),
  ...figure(strings('home.change'), getWeightInLocalUnit(change ?? 0, units.weight) || '-'),
  ...figure(strings('home.bmi'), bmi || '-'),
];

function byKind(entry: NotationRecord, date: string, units: Units): Partial<CardFace> {
  const { type, data } = entry;
  switch (type) {
    case 'workout': {
      // With exactly one machine activity the card is named after it. With two, `more` holds one
      // item and the workout's own activity is used instead. A title in the data goes before both.
      const [machine, ...more] = (data.type === 'cardiogym' && data.cardiogym_activities) || [];
      return {
        title: shownName(data.title || (machine && more.length === 0 ? machine.activity : data.activity)),
        figures: workoutBoxes(data, units),
      };
    }
    case 'weight':
      return { title: strings('home.weight'), description: data.description, figures: weightBoxes(data, units) };
    case 'steps':
      return { title: countText('statistics.x_steps', data.value), description: data.description };
    case 'task':
      return { description: data.comment, picture: data.image?.large_url };
    case 'image': {
      const count = data.images?.length;
      return {
        title: count ? strings('home.images', { count }) : '',
        subtitle: '',
        picture: data.images?.[0]?.large_url,
      };
    }
    case 'measure':
      return { title: strings('home.button_measurements') };
    case 'feeling':
      return { title: `${strings('home.button_form')}: ${date}`, subtitle: data.feeling };
    default:
      return {};
  }
}

/** What the large card says of a logged entry. */
export function cardFace(entry: NotationRecord, units: Units, showScore?: boolean): CardFace {
  const { date, score } = entry.data;
  const day = dateText(date, 'ddd[, ]D MMMM');
  // The rest of byKind's result is spread over the defaults below. A key that is present wins even
  // if its value is undefined: a feeling without a text gets no subtitle, as its title names the
  // day already. Picture and figures are taken out first because they are combined with the
  // defaults, not put in their place.
  const { picture, figures = [], ...texts } = byKind(entry, day, units);
  return {
    title: entryTitle(entry),
    subtitle: day,
    ...texts,
    picture: picture || entryPictureUrl(entry.data),
    figures: [...figure(strings('score'), showScore && score), ...figures],
  };
}
