/*
 * Frames a section with a heading, its content and, where the caller gives a handler, a button
 * that leads to more. The card holds no state: leaving out the period or the handler leaves out
 * its text or button, and so takes no space.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  title: string;
  /** The time that it covers. */
  period?: string;
  /** Opens all that there is to know. */
  onMore?: () => void;
  children: ReactNode;
}

/** A section of the Me page. */
export function MeCard({ title, period, onMore, children }: Props) {
  return (
    <Card style={styles.card}>
      <View>
        <Text role="heading" variant="header">
          {title}
        </Text>
        {period ? (
          <Text size={12} color={brand.colors.light_text}>
            {period}
          </Text>
        ) : null}
      </View>
      {children}
      {onMore ? (
        <TextButton text={strings('show_more')} color={brand.colors.primary} style={styles.button} onPress={onMore} />
      ) : null}
    </Card>
  );
}

/**
 * The negative margin lets the button sit 8 closer to the card's lower edge than other content
 * would.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  button: { marginBottom: -8 },
});
