/**
 * Holds the starting value of the flag for sending a code.
 */
export const codesBusy = { sendingCode: false };
