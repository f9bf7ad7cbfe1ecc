/*
 * Stacks the German texts so that the main translations win over the extras.
 */
import { extra } from '../extra/de/table';
import { translationsDe } from '../tables/de/table';

export const layers = [extra, translationsDe];
