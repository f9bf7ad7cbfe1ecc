import { useRef, useState } from 'react';

/** An optimistic update: shows a tap at once, and goes back to what the service holds when the request fails. */
export function useBoost(held: boolean, send: (boosted: boolean) => Promise<boolean>) {
  const [wanted, setWanted] = useState<boolean>();
  const [underWay, setUnderWay] = useState(0);
  // One at a time, so that quick taps reach the service in their order.
  const queue = useRef<Promise<unknown>>(undefined);
  if (underWay === 0 && wanted === held) setWanted(undefined);
  const boosted = wanted ?? held;

  async function toggle() {
    const next = !boosted;
    setWanted(next);
    setUnderWay((count) => count + 1);
    const turn = queue.current ? queue.current.then(() => send(next)) : send(next);
    queue.current = turn;
    const sent = await turn;
    if (!sent && queue.current === turn) setWanted(undefined);
    setUnderWay((count) => count - 1);
  }

  return { boosted, toggle };
}
