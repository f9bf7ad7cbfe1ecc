import { painted } from '@/lib/afterPaint';
import { lazyPart } from '@/ui/lazyPart';

// What other areas show of the chat and the notifications.

export const MessageInbox = lazyPart(() => import('./components/MessageInbox').then((m) => m.MessageInbox), {
  isPage: true,
});

export const NotificationManager = lazyPart(() =>
  painted()
    .then(() => import('./components/NotificationManager'))
    .then((m) => m.NotificationManager),
);
