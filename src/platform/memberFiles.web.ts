import type * as Phone from './memberFiles';

/** A browser keeps the pictures, out of the app's reach. */
export const eraseMemberFiles: typeof Phone.eraseMemberFiles = async () => {};
