import type { AreaSoak } from '../area';

export const shop: AreaSoak = {};
