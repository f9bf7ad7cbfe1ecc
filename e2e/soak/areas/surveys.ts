import type { AreaSoak } from '../area';

export const surveys: AreaSoak = {};
