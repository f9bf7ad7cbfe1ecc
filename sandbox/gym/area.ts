import type { Area } from '../core/area';
import { addDoorPages, addDoors, doorHints, seedCheckIns } from './doors';

/** The gyms' doors. */
export const gymArea: Area = {
  seed: seedCheckIns,
  api: addDoors,
  web: addDoorPages,
  hints: doorHints,
};
