import { useEffect, useRef, useState } from 'react';
import type { Animated } from 'react-native';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useToggleProgress } from '../motion/useToggleProgress';

const FADE_MS = 200;

interface Closing {
  /** Runs at once, while the popup is still there. */
  before?: () => void;
  /** Runs when the popup's route is gone. */
  after?: () => void;
  /** False removes the popup at once. */
  fade?: boolean;
}

export interface Popup {
  /** From 0, hidden, to 1, shown. */
  progress: Animated.Value;
  /** Only the first call counts, so a double tap neither answers twice nor closes the screen below. */
  close: (how?: Closing) => void;
}

/** The life of a popup that is a route: it fades in, and closes once. */
export function usePopup(): Popup {
  const closeRoute = useCloseRoute();
  const reducedMotion = useReducedMotion();
  const [shown, setShown] = useState(true);
  const progress = useToggleProgress(shown, FADE_MS);
  const closing = useRef(false);
  const fading = useRef<{ timer: ReturnType<typeof setTimeout>; after?: () => void }>(undefined);

  // The system's back may take the route in the middle of the fade. The member's answer still stands.
  useEffect(
    () => () => {
      clearTimeout(fading.current?.timer);
      fading.current?.after?.();
    },
    [],
  );

  const close = ({ before, after, fade = true }: Closing = {}) => {
    if (closing.current) return;
    closing.current = true;
    before?.();

    const remove = () => {
      fading.current = undefined;
      closeRoute();
      after?.();
    };
    if (!fade || reducedMotion) return remove();
    setShown(false);
    fading.current = { timer: setTimeout(remove, FADE_MS), after };
  };

  return { progress, close };
}
