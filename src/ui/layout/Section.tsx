import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { Card } from './Card';

/** How far its contents stand from the edges. */
export const GUTTER = 16;

interface Props {
  title?: string;
  /** Of the title. */
  color?: string;
  children: ReactNode;
}

/** A part of a detail page, under its heading. */
export function Section({ title, color, children }: Props) {
  return (
    <View style={styles.section}>
      {title ? (
        <Text role="heading" variant="h4" color={color}>
          {title}
        </Text>
      ) : null}
      {children}
    </View>
  );
}

export function CardSection({ title, children }: Props) {
  return (
    <Section title={title}>
      <Card style={styles.card}>{children}</Card>
    </Section>
  );
}

/** How a detail page sets running text. */
export const prose = { lineHeight: 22 };

const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: GUTTER },
  card: { gap: 12 },
});
