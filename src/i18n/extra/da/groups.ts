/*
 * Danish texts for groups, under the English keys.
 */
import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Ulæst',
  new_post: 'Opret nyt opslag',
  push_question: 'Vil du have besked, når nogen skriver til dig?',
};
