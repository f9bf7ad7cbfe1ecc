import type { groups as english } from '../en/groups';

export const groups: typeof english = {
  unread: 'Nepročitano',
  new_post: 'Piši grupi',
  push_question: 'Želiš li obavijest kad ti netko napiše poruku?',
};
