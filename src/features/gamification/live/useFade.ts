import { useEffect, useEffectEvent, useState } from 'react';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';

const FADE_MS = 300;

/**
 * Fades a part in as it mounts. `leave` fades it out, and then calls `onGone`, by which its owner takes away what has
 * been seen. If the part is still there for something else, it comes back.
 */
export function useFade(onGone: () => void) {
  const [isLeaving, setIsLeaving] = useState(false);
  const opacity = useToggleProgress(!isLeaving, FADE_MS);
  const duration = useReducedMotion() ? 0 : FADE_MS;
  const end = useEffectEvent(() => {
    onGone();
    setIsLeaving(false);
  });

  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => end(), duration);
    return () => clearTimeout(timer);
  }, [isLeaving, duration]);

  return { opacity, leave: () => setIsLeaving(true) };
}
