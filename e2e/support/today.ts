/** A Wednesday. The demo data lies around the present, so on the real calendar a test would see another app each day. */
export const TODAY = '2026-05-20';
export const NOON = `${TODAY}T12:00:00Z`;

/** Runs in the page. It moves only the date: timers and frames stay the browser's own. */
export function shiftDate(byMs: number): void {
  const RealDate = Date;
  const now = () => RealDate.now() + byMs;
  globalThis.Date = new Proxy(RealDate, {
    construct: (target, parts, subclass) => Reflect.construct(target, parts.length ? parts : [now()], subclass),
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
  });
}
