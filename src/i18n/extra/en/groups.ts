export const groups = {
  unread: 'Unread',
  new_post: 'Write to the group',
  push_question: 'Do you want to be notified when someone writes to you?',
};
