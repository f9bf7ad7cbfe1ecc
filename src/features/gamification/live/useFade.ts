import { useEffect, useEffectEvent, useState } from 'react';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';

const FADE_MS = 300;

/** Fades a layer in as it mounts. `leave` fades it out, and calls `onGone` when its owner can take it away. */
export function useFade(onGone: () => void) {
  const [isLeaving, setIsLeaving] = useState(false);
  const opacity = useToggleProgress(!isLeaving, FADE_MS);
  const duration = useReducedMotion() ? 0 : FADE_MS;
  const end = useEffectEvent(onGone);

  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => end(), duration);
    return () => clearTimeout(timer);
  }, [isLeaving, duration]);

  return { opacity, isLeaving, leave: () => setIsLeaving(true) };
}
