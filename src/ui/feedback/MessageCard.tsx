/*
 * Lays out a message as a white card with picture, title, text and buttons from top to bottom,
 * leaving out what is missing or empty. The text takes the lighter colour only beneath a title;
 * alone, it passes no colour and keeps the default.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '../text/Text';

export interface MessageCardProps {
  picture?: ReactNode;
  title?: string;
  text?: string;
  /** The buttons. */
  children?: ReactNode;
}

export function MessageCard({ picture, title, text, children }: MessageCardProps) {
  return (
    <View style={styles.card}>
      {picture ? <View style={styles.picture}>{picture}</View> : null}
      {title ? (
        <Text role="heading" variant="h3" align="center">
          {title}
        </Text>
      ) : null}
      {text ? (
        <Text align="center" color={title ? brand.colors.light_text : undefined} style={styles.text}>
          {text}
        </Text>
      ) : null}
      {children ? <View style={styles.buttons}>{children}</View> : null}
    </View>
  );
}

/**
 * The card takes 88% of its parent's width up to 360, which it reaches in a parent about 410 wide.
 */
const styles = StyleSheet.create({
  card: {
    width: '88%',
    maxWidth: 360,
    gap: 10,
    padding: 24,
    borderRadius: brand.radius,
    backgroundColor: brand.colors.white,
  },
  picture: { alignItems: 'center', marginBottom: 4 },
  text: { lineHeight: 22 },
  buttons: { gap: 10, marginTop: 12 },
});
