/*
 * Types the group screens. An open group needs a reference record, while an invite makes do with
 * an id, numeric or text.
 */
import type { GroupReference, SocialGroupRecord } from '@/api/groups/records';
import { type Id, route } from '../route';

export const groupsRoutes = {
  group: route<{ group: GroupReference; compactMode?: boolean }>(),
  createGroup: route<{ existingGroup?: SocialGroupRecord } | undefined>(),
  groupInvite: route<{ id: Id }>(),
  discoverGroups: route(),
  popularGroups: route(),
  latestGroups: route(),
  searchGroups: route(),
};
