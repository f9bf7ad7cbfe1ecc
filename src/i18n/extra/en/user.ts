export const userData = {
  preferences_failed: 'Something went wrong when the values were saved.',
};
