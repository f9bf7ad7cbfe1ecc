import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Ulæst',
  new_post: 'Skriv til gruppen',
  push_question: 'Vil du have besked, når nogen skriver til dig?',
};
