/*
 * Gives the parts of a detail page a common side margin and heading, with a variant that puts the
 * content in a card. CommentSection builds on CardSection, which builds on Section, so a spacing
 * change in Section reaches all three.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

export const GUTTER = 20;

interface Props {
  title?: string;
  children: ReactNode;
}

/** A part of a detail page, under its heading. */
export function Section({ title, children }: Props) {
  return (
    <View style={styles.section}>
      {title ? (
        <Text role="heading" variant="header">
          {title}
        </Text>
      ) : null}
      {children}
    </View>
  );
}

/**
 * An empty or missing title leaves out the heading but keeps the card.
 */
export function CardSection({ title, children }: Props) {
  return (
    <Section title={title}>
      <Card style={styles.card}>{children}</Card>
    </Section>
  );
}

/** The member's own words about an entry. */
export function CommentSection({ text, title = strings('notations.comment') }: { text?: string; title?: string }) {
  return (
    <CardSection title={title}>
      <Text color={text ? undefined : brand.colors.light_text} style={prose}>
        {text || strings('notations.no_comment')}
      </Text>
    </CardSection>
  );
}

/**
 * Can stand below CommentSection because it is read when that renders, after the module has
 * loaded.
 */
export const prose = { fontSize: 15, lineHeight: 22 };

const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: GUTTER },
  card: { gap: 12 },
});
