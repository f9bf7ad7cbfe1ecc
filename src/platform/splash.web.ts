import type * as Phone from './splash';

// A browser has no start screen: the page is blank until the app draws.
export const holdSplash: typeof Phone.holdSplash = () => {};

export const hideSplash: typeof Phone.hideSplash = () => {};
