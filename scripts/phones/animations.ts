// Animations that the app leaves to the phone. Nobody sees them here, but each lasts its time, and then the app hears
// of its end and draws what it has brought in.

interface Animation {
  type: 'frames' | 'spring' | 'decay';
  toValue?: number;
  /** Where it is at each sixtieth of a second. */
  frames?: number[];
  iterations?: number;
}

type End = (result: { finished: boolean; value?: number }) => void;

const FRAME_MS = 1000 / 60;
const SPRING_MS = 500;

export function createAnimations(after: (ms: number, run: () => void) => void) {
  const running = new Map<number, End>();

  function end(id: number, result: Parameters<End>[0]): void {
    const tell = running.get(id);
    running.delete(id);
    tell?.(result);
  }

  return {
    // Without it the calls come one by one on Android too.
    queueAndExecuteBatchedOperations: null,
    startAnimatingNode(id: number, _node: number, { toValue, frames, iterations = 1 }: Animation, tell: End) {
      running.set(id, tell);
      // One that goes on for ever has no end.
      if (iterations < 0) return;
      const ms = frames ? frames.length * FRAME_MS * iterations : SPRING_MS;
      after(ms, () => end(id, { finished: true, value: toValue }));
    },
    stopAnimation: (id: number) => end(id, { finished: false }),
  };
}
