/*
 * Draws a card with a heading and its text, then whatever children the caller gives, then one
 * large button. It holds no state: the caller says through `loading` when the button is busy, and
 * `onPress` does the work.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  title: string;
  text: string;
  button: string;
  loading?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** Says what there is to do, and leads there. */
export function ActionCard({ title, text, button, loading, onPress, children }: Props) {
  return (
    <Card style={styles.card}>
      <View style={styles.texts}>
        <Text role="heading" variant="header">
          {title}
        </Text>
        <Text color={brand.colors.light_text}>{text}</Text>
      </View>
      {children}
      <GradientButton size="large" colorPreset="secondary" text={button} loading={loading} onPress={onPress} />
    </Card>
  );
}

/**
 * The heading and its text stay close together, at 4, while 16 parts them from the children and
 * the button.
 */
const styles = StyleSheet.create({ card: { gap: 16 }, texts: { gap: 4 } });
