/*
 * Swedish texts for group posts and the notification prompt.
 */
import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Oläst',
  new_post: 'Skapa nytt inlägg',
  push_question: 'Vill du få en notis när någon skriver till dig?',
};
