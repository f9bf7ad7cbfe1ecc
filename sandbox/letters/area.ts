import type { Area } from '../core/area';

/** The letters of a program, and the news. */
export const lettersArea: Area = {};
