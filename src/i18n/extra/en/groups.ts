export const groups = {
  unread: 'Unread',
  new_post: 'Write to the group',
};
