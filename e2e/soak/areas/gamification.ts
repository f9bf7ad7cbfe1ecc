import type { AreaSoak } from '../area';

export const gamification: AreaSoak = {};
