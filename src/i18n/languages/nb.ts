/*
 * Stacks the Norwegian Bokmål texts, the later main translations covering the earlier extras.
 */
import { extra } from '../extra/nb/table';
import { translationsNb } from '../tables/nb/table';

export const layers = [extra, translationsNb];
