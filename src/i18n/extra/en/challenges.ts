export const challenges = {
  yours: 'Your challenges',
  /** Before a result that is missing, such as "done". */
  not_achieved: 'Not {{unit}}',
  my_position: 'Show my position',
  no_position: "Your position can't be found. Check in the settings that the app may use it.",
};
