/**
 * Maps the code 14 to its English message; at run time the key is the string '14'.
 */
export const errors = {
  14: 'Object not found',
};
