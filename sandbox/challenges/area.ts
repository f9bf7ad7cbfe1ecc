import type { Area } from '../core/area';

/** Challenges, their teams and their results. */
export const challengesArea: Area = {};
