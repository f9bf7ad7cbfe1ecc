import type * as Phone from './pageMemory';

/** Other sites' cookies are the browser's own affair. */
export const forgetPages: typeof Phone.forgetPages = async () => {};
