import { useEffect, useRef, useState } from 'react';
import { appEvents } from './appEvents';

/** Runs a task one press at a time: a second press while it is under way does nothing (no double submit). */
export function useSubmit<Args extends unknown[]>(task: (...args: Args) => unknown) {
  // State alone would let two presses through before the next drawing.
  const running = useRef(false);
  const [busy, setBusy] = useState(false);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    // Later than the end of a task that closes its own page, which leaves nothing behind.
    return () => void setTimeout(() => (isLeft.current = true));
  }, []);

  const run = async (...args: Args): Promise<void> => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await task(...args);
    } finally {
      running.current = false;
      setBusy(false);
      // What has come into view meanwhile has not seen yet what this has changed.
      if (isLeft.current) appEvents.emit('leftWorkEnded');
    }
  };

  return { busy, run };
}
