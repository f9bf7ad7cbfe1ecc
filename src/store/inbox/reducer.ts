/*
 * Declares the inbox's actions and registers on the home slice's builder what each one changes.
 * Unread counts, notifications and coaches lie directly on the slice, while each conversation is
 * held under the other member's id. Notifications and conversations arrive in pages, which helpers
 * join to what is already held.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CoachRecord, ConversationPage, NotificationPage, UnreadCounts } from '@/api/inbox/records';
import { withPage } from '../paging';
import type { HomeCases } from '../slices/home';
import { type Arrival, withMessages } from './conversation';

export const GOT_NUMBER_OF_UNREAD_NOTIFICATIONS = createAction<UnreadCounts>('HOME_GOT_NUMBER_OF_UNREAD_NOTIFICATIONS');
/**
 * A last_id equal to `after` ends the list: asked after 40, a last_id of 25 is stored as 25, but
 * one of 40 as 0.
 */
export const NOTIFICATIONS_LOADED = createAction<{ after: number; page: NotificationPage }>(
  'HOME_NOTIFICATIONS_LOADED',
);
export const CONVERSATION_LOADED = createAction<{
  userId: number;
  page: ConversationPage;
  start: number;
  replace: boolean;
  /** The messages on their way that the page has brought. */
  arrivals: Arrival[];
}>('CONVERSATION_LOADED');
export const DELETE_CHAT_MESSAGE_LOADED = createAction<{ userId: number; messageId: number }>(
  'DELETE_CHAT_MESSAGE_LOADED',
);
export const MY_COACHES_LOADED = createAction<{ coaches: CoachRecord[] }>('HOME_MY_COACHES_LOADED');

export function addInboxCases(builder: HomeCases): void {
  builder
    .addCase(GOT_NUMBER_OF_UNREAD_NOTIFICATIONS, (state, { payload }) => {
      // A reply may leave a count out. Without the 0, the sum of both counts would become NaN.
      state.unreadNotificationsCount = payload.new_notifications_count ?? 0;
      state.unreadMessagesCount = payload.new_messages_count ?? 0;
      state.isUnreadKnown = payload.new_notifications_count !== undefined;
    })
    .addCase(NOTIFICATIONS_LOADED, (state, { payload: { after, page } }) => {
      const notifications = withPage(state.notifications, state.notificationsLastId, after, page.notifications);
      // No merged list means that the page is dropped whole: the last id and the unread count
      // stay, too.
      if (!notifications) return;
      state.notifications = notifications;
      // A page that names itself as the next one is the last.
      state.notificationsLastId = page.last_id === after ? 0 : page.last_id;
      // Opening the inbox is reading it.
      state.unreadNotificationsCount = 0;
    })
    .addCase(CONVERSATION_LOADED, ({ chatMessages }, { payload: { userId, page, start, replace } }) => {
      // Before a first page nothing is held for this member, so withMessages must accept
      // undefined.
      chatMessages[userId] = withMessages(chatMessages[userId], page, start, replace);
    })
    .addCase(DELETE_CHAT_MESSAGE_LOADED, ({ chatMessages }, { payload: { userId, messageId } }) => {
      // A conversation that isn't held stays absent instead of being created empty.
      const held = chatMessages[userId];
      // The service's list has moved up, so where the older messages start is no longer known.
      if (held) chatMessages[userId] = { messages: held.messages.filter(({ id }) => id !== messageId) };
    })
    .addCase(MY_COACHES_LOADED, (state, { payload }) => {
      state.coaches = payload.coaches;
    });
}
