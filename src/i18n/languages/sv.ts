/*
 * Stacks the Swedish texts, extras lowest, so the main translations decide shared keys.
 */
import { extra } from '../extra/sv/table';
import { translationsSv } from '../tables/sv/table';

export const layers = [extra, translationsSv];
