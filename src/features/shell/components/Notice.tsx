/*
 * Lays out a centred, scrollable page from a picture, an optional heading, a text and whatever
 * actions the caller passes as children.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { StatePicture } from '@/ui/lists/EmptyState';
import { Text } from '@/ui/text/Text';

interface Props {
  icon: ImageName;
  /**
   * With a title, the text below steps back into the light colour. Without one, no colour is
   * passed.
   */
  title?: string;
  text: string;
  /** The ways on. */
  children?: ReactNode;
}

/** A whole page that says one thing. */
export function Notice({ icon, title, text, children }: Props) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <StatePicture icon={icon} />
      {title ? (
        <Text role="heading" variant="h2" align="center">
          {title}
        </Text>
      ) : null}
      <Text variant="large_body" align="center" color={title ? brand.colors.light_text : undefined} style={styles.text}>
        {text}
      </Text>
      {children}
    </ScrollView>
  );
}

/**
 * flexGrow stretches short content to the full page so that it can be centred, while longer
 * content still scrolls.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: brand.colors.page_background },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 64,
  },
  text: { width: '100%', maxWidth: 360, marginBottom: 18, lineHeight: 23 },
});
