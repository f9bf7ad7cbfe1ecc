/*
 * Types the chat, its picture and the notifications; only the last may open without parameters.
 */
import type { ChatPicture } from '@/store/inbox/conversation';
import { type Id, type InModal, route, type TabStart } from '../route';

export const inboxRoutes = {
  chat: route<{ userId: Id; recipientName?: string }>(),
  ChatImage: route<{ image: ChatPicture }>(),
  notificationsStart: route<(InModal & TabStart) | undefined>(),
};
