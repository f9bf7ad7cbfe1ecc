import type { AreaSoak } from '../area';

export const booking: AreaSoak = {};
