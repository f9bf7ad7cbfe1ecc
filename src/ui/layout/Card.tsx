import { StyleSheet, View, type ViewProps } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '../buttons/Touchable';

type Press = { onPress: () => void; onLongPress?: () => void; label: string };

type Props = Pick<ViewProps, 'children' | 'style' | 'testID'> & {
  /** False for contents that reach the edges, such as rows or a picture. */
  padded?: boolean;
} & (Press | { [Key in keyof Press]?: undefined });

/** A raised white surface. With `onPress` the whole card is a button. */
export function Card({ padded = true, style, ...rest }: Props) {
  const look = [styles.card, padded ? styles.padded : styles.clipped, style];
  if (rest.onPress) return <Touchable {...rest} pressedOpacity={0.7} style={look} />;
  return <View {...rest} style={look} />;
}

const styles = StyleSheet.create({
  card: brand.styles.shadowedRoundedCard,
  padded: { padding: 16 },
  clipped: { overflow: 'hidden' },
});
