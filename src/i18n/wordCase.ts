import { capitalize } from '@/lib/text';
import { currentLocale } from './strings';

/** The `textTransform` of titles that have a capital on every word in English. Elsewhere that is a spelling mistake. */
export const wordCase = (): 'none' | 'capitalize' => (currentLocale() === 'en' ? 'capitalize' : 'none');

/** The same for a text of its own. */
export const titleText = (text: string): string =>
  wordCase() === 'capitalize' ? text.split(' ').map(capitalize).join(' ') : text;
