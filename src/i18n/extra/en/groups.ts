/**
 * English texts for group posts and the question about notifications.
 */
export const groups = {
  unread: 'Unread',
  new_post: 'Create new post',
  push_question: 'Do you want to be notified when someone writes to you?',
};
