import { useRef, useState } from 'react';

/** Runs a task one press at a time: a second press while it is under way does nothing (no double submit). */
export function useSubmit<Args extends unknown[]>(task: (...args: Args) => unknown) {
  // State alone would let two presses through before the next drawing.
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = async (...args: Args): Promise<void> => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await task(...args);
    } finally {
      running.current = false;
      setBusy(false);
    }
  };

  return { busy, run };
}
