/**
 * English label for explaining a named item: "About {{name}}".
 */
export const me = {
  explanation: 'About {{name}}',
};
