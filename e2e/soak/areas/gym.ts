import type { AreaSoak } from '../area';

export const gym: AreaSoak = {};
