export const challenges = {
  /** Before a result that is missing, such as "done". */
  not_achieved: 'Not {{unit}}',
};
