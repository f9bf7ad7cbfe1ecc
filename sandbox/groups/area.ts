import type { Area } from '../core/area';
import { groupRoutes } from './groupRoutes';

/** The demo's groups grow with its circle of friends, in `social/`. */
export const groupsArea: Area = { api: groupRoutes };
