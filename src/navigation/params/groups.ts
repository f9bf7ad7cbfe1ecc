import { type Id, type InModal, route, type TabStart } from '../route';

export const groupsRoutes = {
  group: route<{ group: object; compactMode?: boolean }>(),
  createGroup: route<{ existingGroup?: object } | undefined>(),
  groupInvite: route<{ id: Id }>(),
  chat: route<{ userId: Id; recipientName?: string }>(),
  ChatImage: route<object>(),
  notificationsStart: route<(InModal & TabStart) | undefined>(),
  discoverGroups: route(),
  popularGroups: route(),
  latestGroups: route(),
  searchGroups: route(),
};
