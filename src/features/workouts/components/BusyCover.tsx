/*
 * Lays a card with a spinner over a screen that is waiting. It has no state: the parent renders it
 * for as long as the work goes on, and removes it afterwards.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

/** Dims its parent and takes every press while a request runs. */
export function BusyCover({ title, text }: { title: string; text?: string }) {
  // `accessible` makes one element of it all for screen readers. They hear the text if there is
  // one and otherwise the title, so the spinner is hidden from them.
  return (
    <View accessible role="progressbar" aria-label={text ?? title} style={styles.cover}>
      <Card style={styles.card}>
        <ActivityIndicator aria-hidden size="large" color={brand.colors.primary} />
        <Text variant="header" align="center">
          {title}
        </Text>
        {text ? <Text align="center">{text}</Text> : null}
      </Card>
    </View>
  );
}

/**
 * Filling happens within the parent, so the parent's size decides what is covered. Siblings with a
 * `zIndex` above 2 would still lie on top.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.colors.overlay.scrim,
  },
  card: { minWidth: 180, maxWidth: '80%', gap: 10, padding: 28 },
});
