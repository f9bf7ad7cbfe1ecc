/*
 * Shows a message with one main button on a card over a dimmed layer. It keeps no state: the
 * parent decides when it is there and what a press does.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  title: string;
  text: string;
  /**
   * Without a note, or with an empty one, nothing is drawn and the card leaves no gap for it.
   */
  note?: string;
  button: string;
  onPress: () => void;
  /** Further buttons. */
  children?: ReactNode;
}

/** A message on a dimmed layer that fills its parent. */
export function BrekkoIdCard({ title, text, note, button, onPress, children }: Props) {
  // The layer scrolls, so that a long message stays within reach on a small screen; switching off
  // the bounce keeps a card that fits still on iOS.
  return (
    <ScrollView style={styles.layer} contentContainerStyle={styles.stage} alwaysBounceVertical={false}>
      <Card style={styles.card}>
        <Text role="heading" variant="h3" align="center">
          {title}
        </Text>
        <Text variant="large_body" align="center" style={styles.text}>
          {text}
        </Text>
        {note ? (
          <Text variant="italic" align="center">
            {note}
          </Text>
        ) : null}
        <GradientButton size="large" colorPreset="primary" text={button} onPress={onPress} style={styles.button} />
        {children}
      </Card>
    </ScrollView>
  );
}

/**
 * The last two digits of the layer's colour are its opacity: hex 77 is 119 of 255, a little under
 * half.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: '#00000077' },
  stage: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 48 },
  card: { gap: 12, padding: 24 },
  text: { lineHeight: 23 },
  button: { marginTop: 10 },
});
