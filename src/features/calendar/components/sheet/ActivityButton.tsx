/*
 * Draws one row of a menu: a picture, a title and an arrow, pressable as a whole. The title is
 * also the label of the touchable.
 */
import { StyleSheet } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

export function ActivityButton({ title, icon, onPress }: { title: string; icon: ImageName; onPress?: () => void }) {
  return (
    <Touchable label={title} onPress={onPress} style={styles.row}>
      <Picture name={icon} size={30} color={brand.colors.primary} />
      <Text size={16} style={styles.title}>
        {title}
      </Text>
      <Picture name="disclosure_small" size={18} color={brand.colors.grey} />
    </Touchable>
  );
}

/**
 * The title stretches and so pushes the arrow to the far edge. The height is a minimum, which lets
 * larger text make the row taller.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
  },
  title: { flex: 1 },
});
