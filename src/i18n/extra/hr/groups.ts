/*
 * Croatian texts for group posts and the notification prompt.
 */
import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Nepročitano',
  new_post: 'Napravi novu objavu',
  push_question: 'Želiš li obavijest kad ti netko napiše poruku?',
};
