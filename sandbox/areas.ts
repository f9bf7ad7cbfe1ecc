import { authArea } from './auth/area';
import type { Area } from './core/area';
import { mediaArea } from './media/area';
import { membersArea } from './members/area';
import { webArea } from './web/area';

/** In the order of seeding: an area's demo data may build on that of the ones before it. */
export const areas: readonly Area[] = [
  // What the others stand on.
  mediaArea,
  membersArea,
  authArea,
  webArea,
];
