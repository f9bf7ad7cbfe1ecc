import type { Area } from '../core/area';

/** The gyms' doors, and the studio's member area. */
export const gymArea: Area = {};
