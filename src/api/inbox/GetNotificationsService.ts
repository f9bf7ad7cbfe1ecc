/*
 * Counts what is unread and loads notifications page by page, each page giving the key of the
 * next.
 */
import { OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { path } from '../encoding';
import { request } from '../request';
import { listOf, maybe, number } from '../shape';
import { type NotificationPage, notificationShape, type UnreadCounts } from './records';

export const GetNotificationsService = {
  // `coach` is set in every edition but OSTAVO, where it stays undefined.
  getUnread: () =>
    request<UnreadCounts>('GET_UNREAD_NOTIFICATIONS_COUNT', 'get', path`v4/notification/countunread`, {
      params: { coach: isWL(OSTAVO) ? undefined : true },
    }),

  // Pass 0 for the first page; a returned `last_id` of 0 means the end.
  loadNotifications: (lastId: number) =>
    request<NotificationPage>('GET_NOTIFICATIONS', 'get', path`v4/notification`, {
      params: { last_id: lastId || undefined },
      shape: { notifications: listOf(notificationShape), last_id: maybe(number, 0) },
    }),
};
