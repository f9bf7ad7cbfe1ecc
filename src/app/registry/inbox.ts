/*
 * Declares the chat and notification screens as on-demand loaders, with survey and workout as the
 * routes that notifications can open.
 */
import { area } from './area';

export const inbox = area({
  screens: {
    ChatDetailsScene: () => import('@/features/inbox/screens/ChatDetailsScene').then((m) => m.ChatDetailsScene),
    // The route has the same name as the screen. They don't clash, because routes and screens are
    // looked up in separate tables.
    ChatImage: () => import('@/features/inbox/screens/ChatImage').then((m) => m.ChatImage),
    NotificationsScene: () => import('@/features/inbox/screens/NotificationsScene').then((m) => m.NotificationsScene),
  },
  routes: {
    chat: 'ChatDetailsScene',
    ChatImage: 'ChatImage',
    notificationsStart: 'NotificationsScene',
  },
  leadsTo: {
    NotificationsScene: ['survey', 'workout'],
  },
});
