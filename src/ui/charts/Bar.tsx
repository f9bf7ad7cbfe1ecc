import { Animated, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { FadingText } from '../text/FadingText';
import { ScalingText } from '../text/ScalingText';
import { useGrowth } from './useGrowth';

interface Props {
  height: number;
  order: number;
  value: string;
  label: string;
}

const ROOM_FOR_VALUE = 20;
const { chartBar, axisLabel } = brand.colors;

export function Bar({ height, order, value, label }: Props) {
  const grown = useGrowth(height, order);
  const fits = height >= ROOM_FOR_VALUE;
  const figure = (
    <FadingText variant="h9" color={fits ? chartBar.inside : chartBar.above} align="center" allowFontScaling={false}>
      {value}
    </FadingText>
  );
  return (
    <View accessible role="img" aria-label={`${label}: ${value}`} style={styles.column}>
      {fits ? null : figure}
      <Animated.View style={[styles.bar, { height: grown }]}>
        {fits ? <View style={styles.inside}>{figure}</View> : null}
      </Animated.View>
      <ScalingText size={10} color={axisLabel} align="center" numberOfLines={1}>
        {label}
      </ScalingText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 4 },
  bar: { marginHorizontal: '6%', borderRadius: 5, overflow: 'hidden', backgroundColor: chartBar.fill },
  inside: { position: 'absolute', right: -10, bottom: 5, left: -10 },
});
