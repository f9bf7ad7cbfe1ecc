import { painted } from '@/lib/afterPaint';
import { lazyPart } from '@/ui/lazyPart';

// What other areas show of groups, chat and notifications.

export const GroupsView = lazyPart(() => import('./components/lists/GroupsView').then((m) => m.GroupsView), {
  isPage: true,
});

export const GroupPage = lazyPart(() => import('./screens/GroupScene').then((m) => m.GroupScene), { isPage: true });

export const MessageInbox = lazyPart(() => import('./components/MessageInbox').then((m) => m.MessageInbox), {
  isPage: true,
});

export const FlowShareCard = lazyPart(() => import('./components/FlowShareCard').then((m) => m.FlowShareCard));

export const NotificationManager = lazyPart(() =>
  painted()
    .then(() => import('./components/NotificationManager'))
    .then((m) => m.NotificationManager),
);
