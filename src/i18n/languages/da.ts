/*
 * Stacks the Danish texts from the bottom up: extras first, main translations over them.
 */
import { extra } from '../extra/da/table';
import { translationsDa } from '../tables/da/table';

export const layers = [extra, translationsDa];
