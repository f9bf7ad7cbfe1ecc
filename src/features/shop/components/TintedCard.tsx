import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { picturePlace } from '@/ui/images/ShadedTexts';
import { useTextScale } from '@/ui/text/useTextScale';

interface Props {
  /** What a screen reader says of the whole card. */
  label: string;
  picture?: string;
  onPress: () => void;
  /** The size comes from here. With a larger text, the card is higher. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A picture over white texts, which stand in `ShadedTexts`. */
export function TintedCard({ label, picture, onPress, style, children }: Props) {
  const textScale = useTextScale();
  const { height } = StyleSheet.flatten(style) ?? {};
  const size = typeof height === 'number' && { height: height * textScale };
  return (
    <Touchable label={label} onPress={onPress} pressedOpacity={0.8} style={[styles.card, style, size]}>
      <RemotePicture uri={picture} style={picturePlace.aboveTexts} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.pictureCard, justifyContent: 'flex-end', overflow: 'hidden' },
});
