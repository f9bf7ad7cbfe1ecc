/** Runs the app's first code. A phone expects the root component to be registered when the bundle has run. */
export const launch = (start: () => void): void => start();
