import { clamp } from '@/lib/numbers';

/** A countdown in whole seconds. It reads the clock, so a late step never makes it longer. */
export interface Timer {
  readonly length: number;
  time(): number;
  subscribe(listener: () => void): () => void;
  /** Runs until it is paused or has reached 0, and reports each new second. */
  start(onStep: (time: number) => void): void;
  pause(): void;
  /** Stops at the full length. */
  reset(): void;
  /** Runs once more, from the full length. */
  restart(): void;
}

export function createTimer(length: number): Timer {
  const listeners = new Set<() => void>();
  let time = length;
  let leftMs = length * 1000;
  let run: { endsAt: number; step: ReturnType<typeof setTimeout> } | undefined;
  let report: (time: number) => void = () => {};

  function show(seconds: number) {
    time = seconds;
    for (const listener of listeners) listener();
  }

  function pause(now = Date.now()) {
    // The upper bound is for a clock that is set back.
    if (run) leftMs = clamp(run.endsAt - now, 0, leftMs);
    clearTimeout(run?.step);
    run = undefined;
  }

  function arm(now = Date.now()) {
    const untilNextSecond = Math.max(0, leftMs - (time - 1) * 1000);
    run = { endsAt: now + leftMs, step: setTimeout(step, untilNextSecond) };
  }

  function step() {
    const now = Date.now();
    pause(now);
    const seconds = Math.ceil(leftMs / 1000);
    const changed = seconds !== time;
    if (changed) show(seconds);
    if (seconds > 0) arm(now);
    if (changed) report(seconds);
  }

  function reset() {
    pause();
    leftMs = length * 1000;
    show(length);
  }

  return {
    length,
    time: () => time,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    start(onStep) {
      report = onStep;
      if (!run && time > 0) arm();
    },
    pause: () => pause(),
    reset,
    restart() {
      reset();
      arm();
    },
  };
}
