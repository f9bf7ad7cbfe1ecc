/*
 * Names an entry for headings and finds the program it belongs to. Workouts carry their own title
 * or activity, several kinds get a fixed translated word, and the remaining ones use their title
 * or an empty string.
 */
import type { NotationRecord } from '@/api/diary/records';
import { shownName } from '@/i18n/shownName';
import { findString, strings } from '@/i18n/strings';

export function entryTitle({ type, data }: NotationRecord): string {
  switch (type) {
    case 'workout':
    case 'torvaneapp_notation':
      return shownName(data.title || data.activity);
    case 'weight':
      return strings('notations.weight');
    case 'steps':
      return strings('notations.step');
    case 'feeling':
      return strings('notations.feeling');
    case 'injury':
      // The type wins over the value as the key; when no text is found for it, the general word
      // for an injury is used.
      return findString(`notations.${data.type ?? data.value}`) ?? strings('notations.injury');
    case 'measure':
      return strings('notations.measurement');
    case 'padelrank':
      return strings('home.rank_notation_title');
    default:
      return data.title ?? '';
  }
}

interface Titled {
  title?: string | null;
  activity?: string;
  coachinfo?: { product?: string } | null;
}

/** The program that an entry belongs to. A single workout of the store is its own, and has been named already. */
export const programOf = ({ title, activity, coachinfo }: Titled): string | undefined =>
  coachinfo?.product === (title || activity) ? undefined : coachinfo?.product;
