export const gym = {
  position_unknown: 'Your position could not be found. Step into the open, then try again.',
  no_home_gym: 'Your membership has no home gym yet.',
};
