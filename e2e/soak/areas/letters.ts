import type { AreaSoak } from '../area';

export const letters: AreaSoak = {};
