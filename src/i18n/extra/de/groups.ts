import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Ungelesen',
  new_post: 'Schreib der Gruppe',
  push_question: 'Möchtest du eine Mitteilung erhalten, wenn dir jemand schreibt?',
};
