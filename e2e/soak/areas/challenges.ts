import type { AreaSoak } from '../area';

export const challenges: AreaSoak = {};
