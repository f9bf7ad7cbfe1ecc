/*
 * Stacks the Croatian texts; swapping the two would let extras hide main translations.
 */
import { extra } from '../extra/hr/table';
import { translationsHr } from '../tables/hr/table';

export const layers = [extra, translationsHr];
