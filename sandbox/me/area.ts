import type { Area } from '../core/area';
import { seedScans } from './scans';

/** What the gym's body scanner has sent. The diary and the statistics have the rest of the Me page. */
export const meArea: Area = { seed: seedScans };
