import type { Area } from '../core/area';

/** Connected services and devices, and what they measure. */
export const meArea: Area = {};
