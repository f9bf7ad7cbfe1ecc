/*
 * Norwegian texts for group posts and the notification prompt.
 */
import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Ulest',
  new_post: 'Lag nytt innlegg',
  push_question: 'Vil du få et varsel når noen skriver til deg?',
};
