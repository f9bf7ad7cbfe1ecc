/*
 * Has no saves, and only asks that a document's failed loading be told in an alert.
 */
import type { AreaSoak } from '../area';

export const popups: AreaSoak = {
  loud: [/^GET media\/document\//],
};
