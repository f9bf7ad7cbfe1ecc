/*
 * Plots past scans as stacked curves over a time axis, with a strip to press for each scan. The
 * layout turns dates and values into pixels, which the curves, the dates, the strips and the
 * moving numbers all share. A press sets the chosen scan, which decides the text of the numbers,
 * and an animated place, which decides where they stand. The picture ignores touches and is hidden
 * from screen readers, as the strips carry the same figures in their labels.
 */
import { curveMonotoneX, line } from 'd3-shape';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { addDays, daysBetween } from '@/lib/days';
import { roundTo } from '@/lib/numbers';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { nativeDriver } from '@/ui/motion/nativeDriver';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';
import { ScalingText } from '@/ui/text/ScalingText';
import { historyLines, type PastScan, stackedHeights } from '../../scan';

interface Props {
  scans: readonly PastScan[];
  width: number;
}

const HEIGHT = 200;
/**
 * Room below the lines for the dates. Whoever lays out the plot has to reserve both heights.
 */
const AXIS = 24;
export const PLOT_HEIGHT = HEIGHT + AXIS;

/**
 * Keeps the first and last dots, and the dates under them, away from the edges.
 */
const INSET = 20;
const GLIDE_MS = 200;
const DATES = 5;

/** Where the scans stand from left to right, and the heights of their lines. */
function layOut(scans: readonly PastScan[], width: number) {
  // Days are counted from the first scan, so the list has to run from the oldest to the newest.
  const [first = '', last = ''] = [scans[0]?.date, scans.at(-1)?.date];
  const days = daysBetween(first, last);
  // At a width of 340 with 30 days in all, day 15 lands at 20 + 300 * 15 / 30 = 170. When no days
  // lie between the scans, everything stands in the middle.
  const xOf = (passed: number) => (days > 0 ? INSET + ((width - 2 * INSET) * passed) / days : width / 2);
  const heights = stackedHeights(scans);
  // All lines share this one scale, which keeps them stacked. Its point lands at 200 - 20 - 150 =
  // 30 from the top, and a height of 0 at 180. There has to be at least one scan, as the maximum
  // of nothing is -Infinity.
  const highest = Math.max(...heights.flat());
  // Ten days give marks at 0, 3, 5, 8 and 10. Two days give 0, 1, 1, 2 and 2, which is why doubles
  // are dropped below.
  const marks = Array.from({ length: DATES }, (_, index) => Math.round((days * index) / (DATES - 1)));
  return {
    xs: scans.map(({ date }) => xOf(daysBetween(first, date))),
    // The top leaves room for the values above it.
    ys: heights.map((ofLine) => ofLine.map((height) => HEIGHT - INSET - (height / highest) * (HEIGHT - 2.5 * INSET))),
    marks: [...new Set(marks)].map((passed) => ({ x: xOf(passed), text: dateText(addDays(first, passed), 'YYMMDD') })),
  };
}

/** A line for each value, one above the other. A press on a scan shows its values, and another hides them. */
export function HistoryLines({ scans, width }: Props) {
  const { xs, ys, marks } = layOut(scans, width);
  const [chosen, setChosen] = useState({ index: 0, isShown: false });
  // Counts in scans, not pixels: 1.5 is halfway between the second scan and the third. A new width
  // therefore moves the numbers along without touching this value.
  const [place] = useState(() => new Animated.Value(0));
  const opacity = useToggleProgress(chosen.isShown, chosen.isShown ? 100 : 200);
  const reducedMotion = useReducedMotion();

  // A press on another scan while numbers are shown glides them there, and they stay visible. From
  // hidden they are put in place first, so they do not fade in on the move. A second press on the
  // same scan hides them but keeps its index, so the text holds while it fades.
  const choose = (index: number) => {
    if (chosen.isShown && !reducedMotion) {
      Animated.timing(place, { toValue: index, duration: GLIDE_MS, useNativeDriver: nativeDriver }).start();
    } else place.setValue(index);
    setChosen({ index, isShown: !(chosen.isShown && chosen.index === index) });
  };
  // An animation wants two places, also for a single scan.
  const along = (values: readonly number[]) =>
    place.interpolate({ inputRange: [-1, ...xs.keys()], outputRange: [values[0] ?? 0, ...values] });

  return (
    <>
      <View aria-hidden style={styles.picture}>
        <Svg width={width} height={HEIGHT}>
          {historyLines.map(({ color }, index) => (
            <Line key={color} color={color} points={xs.map((x, scan) => [x, ys[index]?.[scan] ?? 0])} />
          ))}
        </Svg>
        {marks.map(({ x, text }) => (
          <ScalingText
            key={x}
            variant="title"
            size={12}
            color={brand.colors.light_text}
            style={[styles.date, { left: x }]}
          >
            {text}
          </ScalingText>
        ))}
        {historyLines.map(({ name }, index) => (
          <Animated.View
            key={name}
            style={[
              styles.value,
              { opacity, transform: [{ translateX: along(xs) }, { translateY: along(ys[index] ?? []) }] },
            ]}
          >
            <ScalingText variant="title" size={14} style={styles.figure}>
              {amountText(roundTo(scans[chosen.index]?.values[index] ?? 0, 1))}
            </ScalingText>
          </Animated.View>
        ))}
      </View>
      {scans.map(({ date, values }, index) => {
        const x = xs[index] ?? 0;
        // Strips meet halfway between neighbours, and the outer ones reach the edges. Scans at 20,
        // 120 and 320 in a width of 340 get 0 to 70, 70 to 220 and 220 to 340.
        const left = index > 0 ? (x + (xs[index - 1] ?? 0)) / 2 : 0;
        const right = index < xs.length - 1 ? (x + (xs[index + 1] ?? 0)) / 2 : width;
        const figures = historyLines.map(
          ({ name }, of) => `${strings(name)} ${amountText(roundTo(values[of] ?? 0, 1))}`,
        );
        return (
          <Touchable
            key={date}
            label={joinTexts([dateText(date, 'D MMMM YYYY'), ...figures])}
            pressedOpacity={1}
            onPress={() => choose(index)}
            style={[styles.column, { left, width: right - left }]}
          />
        );
      })}
    </>
  );
}

/**
 * The paths are painted in order: the curve, then white dots of 12, then coloured dots of 8, which
 * leaves a white rim of 2 around each.
 */
function Line({ points, color }: { points: [x: number, y: number][]; color: string }) {
  // This curve does not swing above or below the points it joins, so it suggests no values that
  // were not measured. Without points d3 gives null, hence the empty path.
  const curve = line().curve(curveMonotoneX)(points) ?? '';
  // A round dot is a line without length.
  const dots = points.map(([x, y]) => `M${x} ${y}h0.01`).join('');
  return (
    <>
      <Path d={curve} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
      <Path d={dots} stroke={brand.colors.white} strokeWidth={12} strokeLinecap="round" />
      <Path d={dots} stroke={color} strokeWidth={8} strokeLinecap="round" />
    </>
  );
}

/**
 * Dates and numbers are boxes of this width moved left by half of it, which centres them on their
 * scan.
 */
const LABEL = 60;

/**
 * A number's box starts 28 above its point, so over the highest point, at 30, it still begins
 * inside the plot.
 */
const styles = StyleSheet.create({
  picture: { pointerEvents: 'none' },
  date: { position: 'absolute', top: HEIGHT + 4, width: LABEL, marginLeft: -LABEL / 2, textAlign: 'center' },
  value: { position: 'absolute', top: -28, left: -LABEL / 2, width: LABEL },
  figure: { textAlign: 'center' },
  column: { position: 'absolute', top: 0, height: HEIGHT },
});
