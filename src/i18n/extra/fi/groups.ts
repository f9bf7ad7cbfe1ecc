/*
 * Finnish texts for group posts and the notification question.
 */
import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Lukematon',
  new_post: 'Luo uusi julkaisu',
  push_question: 'Haluatko ilmoituksen, kun joku kirjoittaa sinulle?',
};
