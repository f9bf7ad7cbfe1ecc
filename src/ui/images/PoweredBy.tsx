/*
 * Shows a line of text and a logo side by side, in one colour and in one of two matched sizes. In
 * two of the editions it draws nothing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PELNO, TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { Picture } from '../Picture';
import { Text } from '../text/Text';

const sizes = { large: { width: 70, height: 16, text: 12 }, small: { width: 50, height: 12, text: 10 } };

interface Props {
  size?: keyof typeof sizes;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The maker's footer. */
export function PoweredBy({ size = 'large', color = brand.colors.light_text, style }: Props) {
  if (isWL(PELNO) || isWL(TORVANE)) return null;
  // Splits the text size from the logo's sides: `small` gives text of 10, and leaves 50 by 12 to
  // spread onto the picture.
  const { text, ...logo } = sizes[size];
  return (
    <View style={[styles.row, style]}>
      <Text size={text} color={color}>
        {'Powered by'}
      </Text>
      <Picture name="pelno_logo" label="Pelno" color={color} {...logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});
