import { useEffect, useState, useSyncExternalStore } from 'react';

let waiting: readonly object[] = [];
const watchers = new Set<() => void>();

function changeTo(next: readonly object[]): void {
  waiting = next;
  for (const tell of watchers) tell();
}

function watch(tell: () => void): () => void {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** Whether a popup that opens by itself may show: they come one after the other, in the order in which they had news. */
export function useTurn(hasNews: boolean): boolean {
  const [popup] = useState(() => ({}));
  useEffect(() => {
    if (!hasNews) return;
    changeTo([...waiting, popup]);
    return () => changeTo(waiting.filter((other) => other !== popup));
  }, [hasNews, popup]);
  return useSyncExternalStore(watch, () => waiting[0] === popup) && hasNews;
}
