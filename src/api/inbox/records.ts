import { aroundList, listOf, maybe, type Shape } from '../shape';

export interface NotificationRecord {
  /** True while unread. */
  new: boolean;
  type: string;
  /** What the sender did, as it reads after their name. */
  string: string;
  timestamp: string;
  sender: { name: string; image: string | null };
  /** What a tap opens; its `type` picks the screen. */
  target: { id: number; type: string; string: string; header_url?: string | null };
}

export const notificationShape: Shape<NotificationRecord> = { sender: 'record', target: 'record' };

export interface NotificationPage {
  notifications: NotificationRecord[];
  /** The key of the next page; 0 after the last. */
  last_id: number;
}

export interface UnreadCounts {
  new_notifications_count?: number;
  new_messages_count?: number;
}

export interface ServerMessage {
  id: number;
  timestamp: string;
  sender: { id: number; name: string; image: string | null };
  message: string;
  images?: { small_url: string; medium_url: string; large_url: string; width: number; height: number }[] | null;
}

export const messageShape: Shape<ServerMessage> = { id: 'id', sender: 'record', images: maybe(listOf('record')) };

export interface ConversationPage {
  /** Newest first. */
  messages: ServerMessage[];
  next_start: number | null;
  messages_count: number;
}

export interface CoachRecord {
  /** A private message from the coach is unread. */
  unread_pm?: boolean;
  user: { id: number; name: string; firstname: string; lastname: string; image: string | null };
}

export const coachShape: Shape<CoachRecord> = { user: { id: 'id' } };

export interface ConversationRecord {
  id: number;
  user: { id: number; name: string; username?: string; image: string | null };
  /** Empty once its messages are deleted. */
  last_message: { message?: string; timestamp?: string };
  unread_messages: number;
}

export interface MessageInboxRecord {
  conversations: ConversationRecord[];
}

export const messageInboxShape = aroundList('conversations', { user: { id: 'id' }, last_message: maybe('record', {}) });
