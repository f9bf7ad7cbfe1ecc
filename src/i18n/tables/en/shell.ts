/**
 * Holds the English tab titles, with the update text as a separate section; table.ts imports both
 * from here.
 */
export const tabbar = {
  home_title: 'Home',
  my_training_title: 'My training',
  store_title: 'Store',
  discover_title: 'Discover',
  social_title: 'Social',
  challenges_title: 'Challenges',
  missions_title: 'Missions',
  gym_title: 'My gym',
  menu_title: 'More',
  notifications_title: 'Notifications',
  me_title: 'Me',
};

export const codepush = {
  updating: 'Updating',
};
