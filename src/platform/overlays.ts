import { createContext, use, useEffect, useState, useSyncExternalStore } from 'react';

const open = new Set<object>();
const waiting = new Set<() => void>();
const watchers = new Set<() => void>();

const tellWatchers = () => {
  for (const tell of watchers) tell();
};

function watch(tell: () => void): () => void {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** The overlay in which the caller is drawn, if any. */
export const InOverlay = createContext<'opening' | 'shown' | undefined>(undefined);

/** Notes a mounted overlay: on Android and in browsers nothing beneath it can take the focus. */
export function useOpenOverlay(): void {
  useEffect(() => {
    const overlay = {};
    open.add(overlay);
    tellWatchers();
    return () => {
      open.delete(overlay);
      tellWatchers();
      // In the next turn: as it goes, it hands the focus back to where it was.
      setTimeout(() => {
        if (open.size === 0) for (const work of [...waiting]) work();
      });
    };
  }, []);
}

/** Whether an overlay lies over the caller. */
export function useIsUnderOverlay(): boolean {
  const isInOverlay = use(InOverlay);
  return useSyncExternalStore(watch, () => open.size > 0) && !isInOverlay;
}

/**
 * False for a field that asks for the focus while an overlay is still closing, until that has gone, or while its own is
 * still opening: Android would show a cursor without a keyboard.
 */
export function useFocusIsFree(isWanted = false): boolean {
  const overlay = use(InOverlay);
  const [isFree, setFree] = useState(() => !isWanted || (overlay ? overlay === 'shown' : open.size === 0));
  useEffect(() => {
    if (isFree || overlay === 'opening') return;
    const take = () => setFree(true);
    if (overlay || open.size === 0) return take();
    waiting.add(take);
    return () => void waiting.delete(take);
  }, [isFree, overlay]);
  return isFree;
}
