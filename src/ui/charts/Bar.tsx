import { Animated, StyleSheet, View } from 'react-native';
import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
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
const { highlight, white, text, axisLabel } = brand.colors;

// Fendra's bars are too pale to be read as text, or to carry white text.
const look = isWL(FENDRA)
  ? { bar: '#a2b1c8', inside: text.dark, above: text.dark }
  : { bar: highlight, inside: white, above: highlight };

export function Bar({ height, order, value, label }: Props) {
  const grown = useGrowth(height, order);
  const fits = height >= ROOM_FOR_VALUE;
  const figure = (
    <FadingText variant="h9" color={fits ? look.inside : look.above} align="center" allowFontScaling={false}>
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
  bar: { marginHorizontal: '6%', borderRadius: 5, overflow: 'hidden', backgroundColor: look.bar },
  inside: { position: 'absolute', right: -10, bottom: 5, left: -10 },
});
