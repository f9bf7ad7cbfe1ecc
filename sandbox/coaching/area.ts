import type { Area } from '../core/area';

/** What a coach's program comes with. */
export const coachingArea: Area = {};
