/**
 * English messages about the user's position at the door and a missing home gym.
 */
export const gym = {
  position_inexact: 'The door only opens with your precise location. Allow it in the settings.',
  position_unknown: 'Your position could not be found. Step into the open, then try again.',
  no_home_gym: 'Your membership has no home gym yet.',
};
