import type { AreaSoak } from '../area';

export const statistics: AreaSoak = {};
