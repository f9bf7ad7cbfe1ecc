/*
 * Lies over its parent while something runs. It is mounted at once but invisible, and after a
 * short wait it is dimmed in and spoken.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { useSpoken } from '@/platform/useSpoken';
import { Card } from '../layout/Card';
import { Text } from '../text/Text';

/**
 * An answer after 150 ms is never seen to have taken time; one after 250 ms shows the cover for
 * about 50.
 */
const UNNOTICED_MS = 200;

/** Takes every press and key while a request runs, and dims its parent unless the answer comes at once. */
export function BusyCover({ title, text }: { title: string; text?: string }) {
  const [dimmed, setDimmed] = useState(false);
  // Undefined until the cover is seen, so a quick request is not announced either.
  const spoken = useSpoken(dimmed ? joinTexts([title, text]) : undefined);
  useEffect(() => {
    Keyboard.dismiss();
    const timer = setTimeout(() => setDimmed(true), UNNOTICED_MS);
    // A cover that goes early takes its timer along.
    return () => clearTimeout(timer);
  }, []);

  return (
    <View {...spoken} accessible role="progressbar" aria-label={title} style={[styles.cover, !dimmed && styles.unseen]}>
      <Card style={styles.card}>
        <ActivityIndicator aria-hidden size="large" color={brand.colors.primary} />
        <Text variant="header" align="center">
          {title}
        </Text>
        {text ? (
          <Text align="center" color={brand.colors.light_text}>
            {text}
          </Text>
        ) : null}
      </Card>
    </View>
  );
}

/**
 * `unseen` changes only the opacity, so the cover fills its parent from the first moment.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.colors.overlay.scrim,
  },
  unseen: { opacity: 0 },
  card: { minWidth: 180, maxWidth: '80%', gap: 10, padding: 28 },
});
