import type { AreaSoak } from '../area';

export const me: AreaSoak = {};
