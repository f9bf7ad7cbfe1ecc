/*
 * German texts for group posts and the question about notifications.
 */
import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Ungelesen',
  new_post: 'Neuen Beitrag erstellen',
  push_question: 'Möchtest du eine Mitteilung erhalten, wenn dir jemand schreibt?',
};
