import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { ScalingText } from '../text/ScalingText';

export function NumberBadge({ number }: { number: number }) {
  return (
    <View style={styles.disc}>
      <ScalingText variant="h8" color={brand.colors.onPrimary}>
        {number}
      </ScalingText>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: brand.colors.error,
  },
});
