export const gym = {
  position_unknown: 'Your position could not be found. Step into the open, then try again.',
};
