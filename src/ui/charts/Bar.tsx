import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Picture } from '../Picture';
import { FadingText } from '../text/FadingText';
import { ScalingText } from '../text/ScalingText';
import { SHARE, WIDEST } from './bars';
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

/** On less, eight of "65.3k" in the size of other charts would touch, and so would eight of "vk 46". */
const WIDE = 350;
const LINE = 17;
const GAP = 4;

/** From the foot of its label to its own. */
export const BAR_FOOT = LINE + GAP;
/** For the value above it. */
export const BAR_HEAD = LINE + GAP;

const { chart, axisLabel, container_background, statistics } = brand.colors;
/** As `BarChart` draws them. */
const ROUND = brand.plainCharts ? 4 : 10;

/** Across the feet of all bars of a row. */
export const BaseLine = () => <View style={styles.line} />;

export function Bar({ height, order, value, label, name = joinTexts([label, value], ': '), star }: Props) {
  const grown = useGrowth(height, { delay: 200 + order * 100 });
  const isWide = useWindowDimensions().width >= WIDE;
  return (
    <View accessible role="img" aria-label={name} style={styles.column}>
      {star ? <Picture name="star" size={16} style={styles.star} /> : null}
      <View style={styles.value}>
        <FadingText
          variant={isWide ? 'h8' : 'h9'}
          color={chart}
          numberOfLines={1}
          allowFontScaling={false}
          style={styles.text}
        >
          {value}
        </FadingText>
      </View>
      <Animated.View style={[styles.bar, { height: grown }]} />
      <ScalingText size={isWide ? 11 : 10} color={axisLabel} align="center" numberOfLines={1} style={styles.label}>
        {label}
      </ScalingText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, minWidth: 32, gap: GAP },
  star: { alignSelf: 'center' },
  // A line behind it, such as a goal's, doesn't cross it. On a narrow phone a long one reaches over its place.
  value: { alignSelf: 'center', marginHorizontal: -4, backgroundColor: container_background },
  text: { lineHeight: LINE },
  label: { lineHeight: LINE },
  line: {
    position: 'absolute',
    right: 0,
    bottom: BAR_FOOT,
    left: 0,
    height: 1,
    backgroundColor: statistics.detailedChart.groupLine,
  },
  bar: {
    width: `${100 * SHARE}%`,
    maxWidth: WIDEST,
    alignSelf: 'center',
    borderTopLeftRadius: ROUND,
    borderTopRightRadius: ROUND,
    backgroundColor: chart,
  },
});
