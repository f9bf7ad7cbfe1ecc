export const diary = {
  task_comment: 'Write a comment here...',
  all_figures: 'Show all figures',
  fewer_figures: 'Show fewer figures',
  unread_message: 'Unread message',
  picture_x: 'Picture {{number}}',
  route_map: 'Route map',
  // Finnish and Croatian decline the noun after a number.
  x_steps: { one: '{{count}} step', other: '{{count}} steps' },
  seconds: 'seconds',
  ranking: 'Ranking: {{rank}}',
  current_ranking: 'Current ranking',
};
