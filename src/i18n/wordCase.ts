import { currentLocale } from './strings';

/** The `textTransform` of titles with a capital on every word. In German and Finnish that is a spelling mistake. */
export const wordCase = (): 'none' | 'capitalize' => (['de', 'fi'].includes(currentLocale()) ? 'none' : 'capitalize');
