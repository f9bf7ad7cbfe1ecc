import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';
import { BaseLightbox } from '@/ui/popups/BaseLightbox';

const FADE_MS = 200;

interface Props extends Omit<ComponentProps<typeof BaseLightbox>, 'popup'> {
  open: boolean;
  /** Asked for by the backdrop and by Escape. The owner then clears `open`. */
  onDismiss: () => void;
  /** It has faded out, and can be removed. */
  onClosed: () => void;
}

/** A popup that is a part of its screen, so that the popups that are routes can open above it. */
export function InlineLightbox({ open, onDismiss, onClosed, ...card }: Props) {
  const progress = useToggleProgress(open, FADE_MS);
  const reducedMotion = useReducedMotion();
  const closed = useEffectEvent(onClosed);

  useEffect(() => {
    if (open) return;
    const timer = setTimeout(() => closed(), reducedMotion ? 0 : FADE_MS);
    return () => clearTimeout(timer);
  }, [open, reducedMotion]);

  return (
    <View style={StyleSheet.absoluteFill}>
      <BaseLightbox {...card} popup={{ progress, close: onDismiss }} />
    </View>
  );
}
