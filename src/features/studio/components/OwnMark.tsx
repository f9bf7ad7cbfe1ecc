import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { ScalingText } from '@/ui/text/ScalingText';

/** Marks the member's own in a list of what the studio has. */
export function OwnMark({ text }: { text: string }) {
  return (
    <View style={styles.mark}>
      <ScalingText variant="h8" color={brand.colors.primary}>
        {text}
      </ScalingText>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: brand.pillRadius,
    backgroundColor: brand.colors.tint,
  },
});
