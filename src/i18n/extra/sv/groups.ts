import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Oläst',
  new_post: 'Skriv till gruppen',
  push_question: 'Vill du få en notis när någon skriver till dig?',
};
