import type * as Phone from './launch';

/**
 * Waits until the bundle's top level has returned. React makes a few Errors as it loads, and to give them a stack
 * trace through that top level, Chromium would parse the whole file a second time.
 */
export const launch: typeof Phone.launch = (start) => {
  // Where the bundler's own "open web" key leads, which names no edition.
  if (__DEV__ && location.hostname === 'localhost') location.hostname = 'pelno.localhost';
  else queueMicrotask(start);
};
