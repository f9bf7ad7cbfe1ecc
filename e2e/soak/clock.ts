declare global {
  interface Window {
    soakClock: {
      /** Runs what is due first, unless that is after `limit`. False when nothing was. */
      runNext(limit: number): boolean;
      /** A frame of the browser's own, in which it lays the page out. */
      realFrame(): Promise<void>;
    };
  }
}

/**
 * Runs in the page. Time stands still until it is moved on, so that no wait costs real time, and a run goes the
 * same way on a slow machine as on a fast one.
 */
export function installClock(start: number): void {
  if (window !== top) return;
  const FRAME_MS = 64;
  const real = { setTimeout, clearTimeout, requestAnimationFrame };
  const timers = new Map<number, { at: number; every?: number; run(): void }>();
  let now = Number(sessionStorage.getItem('soak:now') ?? start);
  let lastId = 1e9;

  if (location.search.includes('screen=')) now = start;
  addEventListener('pagehide', () => sessionStorage.setItem('soak:now', String(now)));

  function add(run: () => void, at: number, every?: number): number {
    lastId += 1;
    timers.set(lastId, { at, every, run });
    return lastId;
  }
  const remove = (id: number) => timers.delete(id) || real.clearTimeout.call(window, id);
  type Run = (...args: unknown[]) => void;

  Object.assign(window, {
    Date: new Proxy(Date, {
      construct: (Real, args, Target) => Reflect.construct(Real, args.length ? args : [now], Target),
      get: (Real, name) => (name === 'now' ? () => now : Reflect.get(Real, name)),
    }),
    setTimeout: (run: Run, ms = 0, ...args: unknown[]) =>
      ms > 1 ? add(() => run(...args), now + ms) : real.setTimeout.call(window, () => run(...args)),
    setInterval: (run: Run, ms = 0) => add(run, now + Math.max(ms, FRAME_MS), Math.max(ms, FRAME_MS)),
    requestAnimationFrame: (run: Run) => add(() => run(now - start), now + FRAME_MS),
    clearTimeout: remove,
    clearInterval: remove,
    cancelAnimationFrame: remove,
  });

  window.soakClock = {
    realFrame: () =>
      new Promise((resolve) => real.requestAnimationFrame.call(window, () => real.setTimeout.call(window, resolve))),
    runNext(limit) {
      const next = Math.min(...[...timers.values()].map(({ at }) => at));
      now = Math.max(now, Math.min(next, limit));
      for (const [id, timer] of [...timers]) {
        if (timer.at > now || !timers.has(id)) continue;
        if (timer.every) timer.at += timer.every;
        else timers.delete(id);
        try {
          timer.run();
        } catch (error) {
          reportError(error);
        }
      }
      return next <= limit;
    },
  };
}
