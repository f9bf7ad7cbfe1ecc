/*
 * Works out the icon, title and value of the small card for one diary entry, by a switch on the
 * entry's type. Weight and injury get their value from the two helpers above the switch, the other
 * kinds build theirs in place. A result of undefined means that there is no card to draw, while a
 * missing `value` only leaves the title alone.
 */
import type { InjuryData, NotationRecord, WeightData } from '@/api/diary/records';
import type { ImageName } from '@/config/style';
import { findString, strings } from '@/i18n/strings';
import { amountText, countText, weightText } from '@/i18n/unitTexts';
import { type Day, daysBetween } from '@/lib/days';
import { joinTexts, signed } from '@/lib/text';
import { getWeightInLocalUnit } from '@/lib/units';

interface NoteTexts {
  icon: ImageName;
  title: string;
  value?: string;
}

/** "80 kg", or "80 (+1 kg)" after a change. */
function weighingText({ value, change }: WeightData, unit?: string): string {
  // A change of 0 is treated like a missing one, so no "(0 kg)" appears.
  if (!change) return weightText(value, unit);
  // The first number is written without a unit, so it has to be converted here; the change brings
  // the unit for both.
  return `${amountText(getWeightInLocalUnit(value, unit))} (${signed(change, weightText(change, unit))})`;
}

/**
 * The first day counts as 1: an injury that began two days before `day` reads as day 3.
 */
const injuryText = ({ start_date, days }: InjuryData, day: Day): string =>
  strings('workout.day_x_of_y', { day: daysBetween(start_date, day) + 1, total: days });

/** What the small card says of an entry on `day`. Nothing for the kinds that it does not show. */
export function noteTexts({ type, data }: NotationRecord, day: Day, weightUnit?: string): NoteTexts | undefined {
  switch (type) {
    case 'weight':
      if (!data.value) return undefined;
      return {
        icon: 'log_weight',
        title: strings('home.weight_notation_title'),
        value: weighingText(data, weightUnit),
      };
    case 'steps': {
      const value = countText('diary.x_steps', data.value);
      return { icon: 'log_steps', title: strings('home.step_notation_title'), value };
    }
    case 'measure': {
      // Lists which measures were taken, not their results. Without any `measures` the value stays
      // undefined.
      const value = data.measures?.map(({ measure }) => measure).join(', ');
      return { icon: 'log_measurement', title: strings('home.measurement_notation_title'), value };
    }
    case 'feeling':
      return { icon: 'log_feeling', title: strings('home.feeling_notation_title'), value: data.feeling };
    case 'padelrank': {
      const title = joinTexts([strings('home.rank_notation_title'), amountText(data.rank)], ' ');
      return { icon: 'rank_notation_star', title, value: data.comment };
    }
    case 'injury':
      // The title depends on the injury's own value, with a general word when no text exists under
      // that key.
      return {
        icon: 'log_injury',
        title: findString(`home.${data.value}_notation_title`) ?? strings('notations.injury'),
        value: injuryText(data, day),
      };
    default:
      return undefined;
  }
}
