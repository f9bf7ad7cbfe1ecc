/*
 * Draws the round mark that stands for one part of a letter: its number, or a check once `written`
 * is set. The mark is hidden from screen readers, so whoever renders it has to name the part, as
 * UnwrittenPart does with its group label.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  number: number;
  written?: boolean;
  /** For the coloured card on the home. */
  large?: boolean;
}

/** A part's number, or the check of one that is written. */
export const PartMark = ({ number, written, large }: Props) => (
  <View aria-hidden style={[styles.mark, large && styles.large, written && styles.written]}>
    {written ? (
      <Picture name="checkmark" size={large ? 20 : 16} color={brand.colors.onPrimary} />
    ) : (
      <Text variant={large ? 'h5' : 'h7'} color={large ? undefined : brand.colors.light_text}>
        {number}
      </Text>
    )}
  </View>
);

/**
 * Each radius is half the side (14 of 28, 20 of 40), which keeps the mark round. `written` is
 * applied after `large`, so its background wins in both sizes.
 */
const styles = StyleSheet.create({
  mark: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: brand.colors.grey_background,
  },
  large: { width: 40, height: 40, borderRadius: 20, backgroundColor: brand.colors.container_background },
  written: { backgroundColor: brand.colors.primary },
});
