import type { RootState } from '../types';

/** Unread notifications and chat messages together. */
export const selectUnreadCount = ({ home }: RootState) => home.unreadNotificationsCount + home.unreadMessagesCount;
