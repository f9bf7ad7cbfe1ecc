/*
 * Draws one figure under its label, with a dash in place of a value that is empty. The content is
 * built once and then wrapped according to onPress: in a touch target with an arrow, or in a plain
 * view.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  label: string;
  /** Empty for one that is not known. */
  value: string;
  /**
   * Drawn only behind a value, never beside the dash.
   */
  unit?: string;
  star?: boolean;
  onPress?: () => void;
}

/** A figure under its name, one of several side by side. */
export function ValueColumn({ label, value, unit, star, onPress }: Props) {
  const content = (
    <>
      <Text variant="smallBody" color={brand.colors.light_text}>
        {label}
      </Text>
      <View style={styles.value}>
        {star ? <Picture name="star" size={20} /> : null}
        {value ? (
          <Text variant="h3" style={styles.figure}>
            {value}
            {unit ? <Text variant="smallBody">{` ${unit}`}</Text> : null}
          </Text>
        ) : (
          <Picture name="dash" size={20} />
        )}
        {onPress ? <Picture name="arrow_right" size={16} color={brand.colors.light_text} /> : null}
      </View>
    </>
  );
  // Without an action there is no touch target, so the column does not pass for a button.
  if (!onPress) return <View style={styles.column}>{content}</View>;
  return (
    <Touchable label={joinTexts([label, value])} onPress={onPress} hitSlop={8} style={styles.column}>
      {content}
    </Touchable>
  );
}

/**
 * Columns share the width evenly and start at the top, which keeps their labels level when one
 * figure wraps. The minimum height gives dash and figure the same room.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'flex-start', gap: 4 },
  value: { minHeight: 26, flexDirection: 'row', alignItems: 'center', gap: 4 },
  figure: { flexShrink: 1 },
});
