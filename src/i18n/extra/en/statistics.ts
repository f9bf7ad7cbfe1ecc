/**
 * English labels for statistics; counted entries hold two forms, as in "1 workout" and "3
 * workouts".
 */
export const statistics = {
  hide_card: 'Hide {{name}}',
  show_card: 'Show {{name}}',
  current_streaks: 'Current streaks',
  nothing_in_period: 'Nothing logged in this period',
  x_workouts: { one: '{{count}} workout', other: '{{count}} workouts' },
  x_steps: { one: '{{count}} Step', other: '{{count}} Steps' },
  average_week: 'Average/Week',
  average_day: 'Average/day',
};
