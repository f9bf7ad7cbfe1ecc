import type { CoachRecord, NotificationRecord } from '@/api/inbox/records';
import type { Conversation } from './conversation';

export const initialInboxState = {
  unreadNotificationsCount: 0,
  unreadMessagesCount: 0,
  /** Whether the service has told both. */
  isUnreadKnown: false,
  notifications: [] as NotificationRecord[],
  notificationsLastId: 0,
  /** By the other member's id. */
  chatMessages: {} as Record<number, Conversation>,
  coaches: [] as CoachRecord[],
};
