/** This machine, also by the name that an Android emulator has for it. */
const LOCAL = /^(([\w-]+\.)*localhost|127\.0\.0\.1|10\.0\.2\.2)(:\d+)?$/;

export const isLocalOrigin = (origin: string): boolean => LOCAL.test(origin.replace(/^https?:\/\//, ''));

/**
 * Any web page can send requests to this machine, which its browser marks with the page's origin, and any name can be
 * made to lead here. The sandbox's own pages stand in closed frames, whose origin is "null", and send only to `/web`.
 */
export const isLocalCaller = (path: string, { host = '', origin }: { host?: string; origin?: string }): boolean =>
  LOCAL.test(host) && (!origin || isLocalOrigin(origin) || (origin === 'null' && path.startsWith('/web/')));
