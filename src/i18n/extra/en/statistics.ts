export const statistics = {
  current_streaks: 'Current streaks',
};
