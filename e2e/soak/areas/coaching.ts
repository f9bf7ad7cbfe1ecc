import type { AreaSoak } from '../area';

export const coaching: AreaSoak = {
  // Whatever screen asks for a program says that it did not come.
  loud: [/^GET v5\/user\/me\/coachproduct\/:n$/],
};
