import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Card } from '../layout/Card';
import { Text } from '../text/Text';

/** Dims its parent and takes every press while a request runs. */
export function BusyCover({ title, text }: { title: string; text?: string }) {
  return (
    <View accessible role="progressbar" aria-label={title} aria-live="polite" style={styles.cover}>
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
