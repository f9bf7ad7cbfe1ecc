/*
 * Draws a number in a small filled disc, or in a box with slightly rounded corners when `square`
 * is set.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { ScalingText } from '../text/ScalingText';

interface Props {
  number: number;
  square?: boolean;
}

export function NumberBadge({ number, square }: Props) {
  return (
    <View style={[styles.disc, square && styles.square]}>
      <ScalingText variant="h8" color={brand.colors.onPrimary}>
        {number}
      </ScalingText>
    </View>
  );
}

/**
 * The paddings leave 10 of the least width of 20. A number that fits there gives a circle, and a
 * longer one widens it to a pill.
 */
const styles = StyleSheet.create({
  disc: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: brand.colors.notice,
  },
  square: { borderRadius: 4 },
});
