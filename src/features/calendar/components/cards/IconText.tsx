/*
 * Draws an icon and a text side by side, for the figures and counts of the image card.
 */
import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  icon: ImageName;
  /**
   * Without a text the icon stands alone; a zero is still drawn.
   */
  text?: string | number;
  /**
   * Undefined falls back on the dark text colour.
   */
  iconColor?: string;
}

/** A figure or a count after its small icon. */
export function IconText({ icon, text, iconColor = brand.colors.text.dark }: Props) {
  return (
    <View style={styles.pair}>
      <Picture name={icon} size={15} color={iconColor} />
      <Text>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
