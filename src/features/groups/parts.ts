import { notBuilt } from '@/lib/notBuilt';

// What other areas show of groups, chat and notifications.

export const GroupsView = notBuilt('GroupsView');
export const GroupPage = notBuilt('GroupScene');
export const MessageInbox = notBuilt('MessageInbox');
export const NotificationManager = notBuilt('NotificationManager');
