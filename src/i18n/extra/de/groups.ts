import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Ungelesen',
  new_post: 'Schreib der Gruppe',
};
