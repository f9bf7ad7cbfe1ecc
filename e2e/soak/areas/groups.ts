import type { AreaSoak } from '../area';

export const groups: AreaSoak = {};
