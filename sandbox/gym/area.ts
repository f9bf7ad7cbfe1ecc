import type { Area } from '../core/area';

/** The gyms' doors. */
export const gymArea: Area = {};
