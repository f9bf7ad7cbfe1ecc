export const gamification = {
  badge: 'Badge',
  mission_part_complete_title: 'You completed a part of {{mission}}!',
};
