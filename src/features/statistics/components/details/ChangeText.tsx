/*
 * Puts a text beside a small arrow whose direction follows the sign of a number; the text itself
 * comes ready from the caller.
 */
import ArrowDownRight from 'lucide-react-native/icons/arrow-down-right';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Icon } from '@/ui/images/Icon';
import { Text } from '@/ui/text/Text';

/** A change as `text`, with an arrow for a rise or a fall. */
export function ChangeText({ change = 0, text }: { change?: number; text: string }) {
  // A missing change becomes 0, and 0 draws no arrow. A change of 1.5 points up and one of -0.5
  // points down.
  return (
    <View style={styles.row}>
      <Text>{text}</Text>
      {change ? (
        <Icon icon={change > 0 ? ArrowUpRight : ArrowDownRight} size={14} color={brand.colors.light_text} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
