import type { GroupReference, SocialGroupRecord } from '@/api/social/groupRecords';
import type { ChatPicture } from '@/store/home/inbox/conversation';
import { type Id, type InModal, route, type TabStart } from '../route';

export const groupsRoutes = {
  group: route<{ group: GroupReference; compactMode?: boolean }>(),
  createGroup: route<{ existingGroup?: SocialGroupRecord } | undefined>(),
  groupInvite: route<{ id: Id }>(),
  chat: route<{ userId: Id; recipientName?: string }>(),
  ChatImage: route<{ image: ChatPicture }>(),
  notificationsStart: route<(InModal & TabStart) | undefined>(),
  discoverGroups: route(),
  popularGroups: route(),
  latestGroups: route(),
  searchGroups: route(),
};
