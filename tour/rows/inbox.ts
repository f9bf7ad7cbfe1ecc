/*
 * Lists the rows for messages, notifications and chats. Helpers prepare what a plain object
 * cannot: a flag set beforehand and an image address that must be awaited.
 */
import { sandboxAddress } from '../sandboxAddress';
import type { TourRow } from '../types';

/**
 * Marks the guide as seen first, then picks the inbox within the social tab.
 */
const messages = async () => {
  (await import('@/ui/tutorial/tutorialFlags')).tutorialShown('social');
  return { screen: 'MessageInbox' };
};

/**
 * The same id as the friend's in the diary rows, so keep the two in step.
 */
const MAJA = 3;
/**
 * One address serves all three sizes, and 1200 by 800 gives the page a 3:2 shape to lay out.
 */
const photo = async () => {
  const sky = await sandboxAddress('/media/photo/lake/evening-sky.svg');
  return { smallUrl: sky, mediumUrl: sky, largeUrl: sky, width: 1200, height: 800 };
};

export const inbox: TourRow[] = [
  {
    name: 'messages',
    edition: 'ostavo',
    route: 'socialStart',
    in: 'social',
    params: messages,
    shows: 'Maja Lindqvist',
  },
  {
    name: 'notifications',
    edition: 'pelno',
    route: 'notificationsStart',
    params: { showBack: true },
    shows: 'Morning runners',
  },
  {
    name: 'notifications-empty',
    edition: 'torvane',
    who: 'new',
    route: 'notificationsStart',
    shows: 'You have no notifications yet.',
  },
  { name: 'chat', edition: 'pelno', route: 'chat', params: { userId: MAJA }, shows: 'See you there.' },
  {
    name: 'chat-empty',
    edition: 'ostavo',
    route: 'chat',
    params: { userId: 12, recipientName: 'Samir Rahimi' },
    shows: 'Say hello!',
  },
  {
    name: 'chat-image',
    edition: 'pelno',
    route: 'ChatImage',
    // The row matches 'Close' with `byLabel` set, unlike the other rows here.
    params: async () => ({ image: await photo() }),
    shows: 'Close',
    byLabel: true,
  },
];
