/** This machine, also by the name that an Android emulator has for it. */
const LOCAL = /^(([\w-]+\.)*localhost|127\.0\.0\.1|10\.0\.2\.2)(:\d+)?$/;

export const isLocalOrigin = (origin: string): boolean => LOCAL.test(origin.replace(/^https?:\/\//, ''));

/** What a closed frame may ask for: the sandbox's own pages, and the pictures and players that know no member. */
const OPEN_TO_FRAMES = /^\/(web|media|services\/youtube)\//;

/**
 * Any web page can send requests to this machine, which its browser marks with the page's origin, and any name can be
 * made to lead here. The sandbox's own pages stand in closed frames, whose origin is "null".
 */
export const isLocalCaller = (path: string, { host = '', origin }: { host?: string; origin?: string }): boolean =>
  LOCAL.test(host) && (!origin || isLocalOrigin(origin) || (origin === 'null' && OPEN_TO_FRAMES.test(path)));
