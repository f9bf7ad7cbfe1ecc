/*
 * Shows a text near the foot of the screen, fades it out after 3.3 seconds and then calls onGone.
 * One timer starts at mount and calls the `leave` of useFade, which runs the fade before it tells
 * the owner.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { useSpoken } from '@/platform/useSpoken';
import { Text } from '@/ui/text/Text';
import { useFade } from '../../useFade';

const SHOWN_MS = 3300;

/** Tells for a few seconds what has been imported. */
export function ImportToast({ text, onGone }: { text: string; onGone: () => void }) {
  const { opacity, leave } = useFade(onGone);
  // Keeps `leave` out of the effect's dependencies, so a new render does not start the time again.
  const end = useEffectEvent(leave);
  const spoken = useSpoken(text);
  useEffect(() => {
    const timer = setTimeout(() => end(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Animated.View {...spoken} role="status" style={[styles.toast, { opacity }]}>
      <Text variant="smallBody">{text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: { ...brand.styles.shadowedRoundedCard, position: 'absolute', right: 20, bottom: 80, left: 20, padding: 16 },
});
