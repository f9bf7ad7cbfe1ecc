import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** A part's number, or the check of one that is written. */
export const PartMark = ({ number, written }: { number: number; written?: boolean }) => (
  <View aria-hidden style={[styles.mark, written && styles.written]}>
    {written ? (
      <Picture name="checkmark" size={16} color={brand.colors.onPrimary} />
    ) : (
      <Text variant="h7" color={brand.colors.light_text}>
        {number}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  mark: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: brand.colors.grey_background,
  },
  written: { backgroundColor: brand.colors.primary },
});
