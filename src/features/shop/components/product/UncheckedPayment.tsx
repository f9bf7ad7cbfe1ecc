/*
 * Shows a payment notice as an alert with a retry button beside it; it holds no state and leaves
 * the retry itself to the caller's `onRetry`.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Card } from '@/ui/layout/Card';
import { SpokenText } from '@/ui/text/SpokenText';

/** Stands over the buttons while nobody knows what has come of a payment. */
export const UncheckedPayment = ({ onRetry }: { onRetry: () => void }) => (
  <Card style={styles.card}>
    <SpokenText role="alert" style={styles.text}>
      {strings('shop.payment_unchecked')}
    </SpokenText>
    <TextButton text={strings('retry')} color={brand.colors.primary} showArrow={false} onPress={onRetry} />
  </Card>
);

/**
 * `flex: 1` gives the text the width that the button leaves, so a long notice wraps.
 */
const styles = StyleSheet.create({
  card: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  text: { flex: 1 },
});
