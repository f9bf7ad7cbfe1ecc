import type { AreaSoak } from '../area';

export const coaching: AreaSoak = {};
