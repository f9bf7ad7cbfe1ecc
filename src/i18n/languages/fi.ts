/*
 * Stacks the Finnish texts, with the extras showing where the main translations lack a key.
 */
import { extra } from '../extra/fi/table';
import { translationsFi } from '../tables/fi/table';

export const layers = [extra, translationsFi];
