/*
 * Draws a busy indicator over its parent and holds it for a least time. The phase goes from
 * `hidden` to `held` when `show` is set, to `free` when the timer ends, and back to `hidden` once
 * `show` is unset. A `show` that is cleared during `held` therefore takes effect only when the
 * timer ends.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Text } from '../text/Text';

interface Props {
  show?: boolean;
  text?: string;
  /** The least time it stays once shown, in milliseconds. */
  minTimer?: number;
}

/** Lies over its parent while `show` is set, and long enough not to flicker. */
export function LoadingSpinner({ show = false, text = strings('codepush.updating'), minTimer }: Props) {
  const [phase, setPhase] = useState<'hidden' | 'held' | 'free'>('hidden');
  // Set during the render, so React renders again at once and no frame shows the old phase. Each
  // change makes its own condition false, which ends the repeats.
  if (phase === 'hidden' && show) setPhase('held');
  if (phase === 'free' && !show) setPhase('hidden');

  useEffect(() => {
    if (phase !== 'held') return;
    // With `||`, a `minTimer` of 0 also means 750.
    const timer = setTimeout(() => setPhase('free'), minTimer || 750);
    return () => clearTimeout(timer);
  }, [phase, minTimer]);

  if (phase === 'hidden') return null;
  return (
    <View style={styles.overlay}>
      <View accessible role="progressbar" aria-label={text || strings('kit.loading')} style={styles.box}>
        <ActivityIndicator aria-hidden size="large" color={brand.colors.highlight} />
        {text ? (
          <Text variant="subTitle" align="center">
            {text}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    bottom: '30%',
    zIndex: 10_000,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    ...brand.styles.shadowedRoundedCard,
    minWidth: 125,
    minHeight: 125,
    maxWidth: '70%',
    padding: 16,
    gap: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
