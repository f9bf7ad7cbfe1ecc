import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { useTextScale } from '@/ui/text/useTextScale';

interface Props {
  /** What a screen reader says of the whole card. */
  label: string;
  picture?: string;
  onPress: () => void;
  /** The size comes from here. With a larger text, the card is higher. */
  style?: StyleProp<ViewStyle>;
  /** White, at the foot of the picture unless the style says otherwise. */
  children: ReactNode;
}

const { start, end } = brand.colors.gradients.cardtint;

/** A picture that grows darker towards its foot, under white text. */
export function TintedCard({ label, picture, onPress, style, children }: Props) {
  const textScale = useTextScale();
  const { height } = StyleSheet.flatten(style) ?? {};
  const size = typeof height === 'number' && { height: height * textScale };
  return (
    <Touchable label={label} onPress={onPress} pressedOpacity={0.8} style={[styles.card, style, size]}>
      <RemotePicture uri={picture} style={styles.cover} />
      <LinearGradient colors={[start, end]} style={styles.cover} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.pictureCard, justifyContent: 'flex-end', gap: 4, padding: 12 },
  cover: { ...StyleSheet.absoluteFill, borderRadius: brand.styles.pictureCard.borderRadius },
});
