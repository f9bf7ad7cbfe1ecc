import { Animated, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Picture } from '../Picture';
import { FadingText } from '../text/FadingText';
import { ScalingText } from '../text/ScalingText';
import { useGrowth } from './useGrowth';

interface Props {
  height: number;
  order: number;
  value: string;
  label: string;
  /** For screen readers, where the label and the value alone don't say what they are. */
  name?: string;
  /** Whether it has reached its goal. */
  star?: boolean;
}

const ROOM_FOR_VALUE = 20;
const LABEL_LINE = 14;
const GAP = 4;

/** From the foot of its label to its own. */
export const BAR_FOOT = LABEL_LINE + GAP;

const { chartBar, axisLabel, statistics } = brand.colors;
/** As `BarChart` draws them. */
const ROUND = brand.plainCharts ? 4 : 10;

export function Bar({ height, order, value, label, name = joinTexts([label, value], ': '), star }: Props) {
  const grown = useGrowth(height, { delay: 200 + order * 100 });
  const fits = height >= ROOM_FOR_VALUE;
  const figure = (
    <FadingText variant="h9" color={fits ? chartBar.inside : chartBar.above} align="center" allowFontScaling={false}>
      {value}
    </FadingText>
  );
  return (
    <View accessible role="img" aria-label={name} style={styles.column}>
      <View style={styles.line} />
      {star ? <Picture name="star" size={16} style={styles.star} /> : null}
      {fits ? null : figure}
      <Animated.View style={[styles.bar, { height: grown }]}>
        {fits ? <View style={styles.inside}>{figure}</View> : null}
      </Animated.View>
      <ScalingText size={10} color={axisLabel} align="center" numberOfLines={1} style={styles.label}>
        {label}
      </ScalingText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, minWidth: 24, gap: GAP },
  star: { alignSelf: 'center' },
  label: { lineHeight: LABEL_LINE },
  // Those of neighbours meet.
  line: {
    position: 'absolute',
    right: 0,
    bottom: BAR_FOOT,
    left: 0,
    height: 1,
    backgroundColor: statistics.detailedChart.groupLine,
  },
  bar: {
    marginHorizontal: '6%',
    borderTopLeftRadius: ROUND,
    borderTopRightRadius: ROUND,
    overflow: 'hidden',
    backgroundColor: chartBar.fill,
  },
  inside: { position: 'absolute', right: -10, bottom: 5, left: -10 },
});
