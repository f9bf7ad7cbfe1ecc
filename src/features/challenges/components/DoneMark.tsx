/*
 * Shows a finished action as a check mark in a green disc beside a text. The same text goes to
 * `useSpoken`, and the status role presents the row as a message, not as something to press.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useSpoken } from '@/platform/useSpoken';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** Stands in the place of a button whose work is done. */
export const DoneMark = ({ text }: { text: string }) => (
  <View {...useSpoken(text)} role="status" style={styles.row}>
    <View style={styles.disc}>
      <Picture name="checkmark" size={36} color={brand.colors.white} />
    </View>
    <Text variant="largeButton">{text}</Text>
  </View>
);

/**
 * The disc's radius is half its side of 50, which makes it a circle.
 */
const styles = StyleSheet.create({
  // As high as the button.
  row: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: brand.colors.green,
  },
});
