/**
 * Holds the starting values of the flags for connecting to a gym and triggering imports.
 */
export const importsBusy = { connectingToGym: false, triggeringImports: false };
