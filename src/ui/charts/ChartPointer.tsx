/*
 * Lays a view over the chart and turns touch, mouse and keys into one state, the index of the tip
 * that is pointed at. Positions go through `pointAt`, which looks for the nearest place, while the
 * arrow keys and `adjustable` use `step`. Both the bubble and the aria values are derived from
 * that index.
 */
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { clamp } from '@/lib/numbers';
import { useSwipeBack } from '@/navigation/useSwipeBack';
import { adjustable } from '@/platform/adjustable';
import { ScalingText } from '../text/ScalingText';
import type { Plot, Tip } from './plot';

interface Props {
  label: string;
  plot: Plot;
  tips: readonly Tip[];
}

/**
 * Any other key gives undefined, which `onKeyDown` lets pass.
 */
const STEPS: Partial<Record<string, -1 | 1>> = { ArrowLeft: -1, ArrowRight: 1 };
// In a browser, leaving the chart hides what it says. A phone's view is never left.
const hidesByTap = Platform.OS !== 'web';

/** Shows what the nearest place says. It alone is drawn again as the finger moves. */
export function ChartPointer({ label, plot, tips }: Props) {
  // -1 stands for nothing pointed at: `tips[-1]` is undefined, so no bubble is drawn.
  const [index, setIndex] = useState(-1);
  useSwipeBack('fromEdge');
  const last = tips.length - 1;
  const tip = tips[index];
  // With nothing pointed at, the aria text falls back to the last tip, though the bubble stays
  // away because it depends on `tip` alone.
  const lines = (tip ?? tips[last])?.lines() ?? [];
  const isSecondTap = useRef(false);

  const pointAt = (x: number) => {
    const distances = tips.map(({ place }) => Math.abs(plot.xOf(place) - x));
    // Between two places at equal distance the earlier one wins: with places at 10 and 30, an x of
    // 20 gives index 0.
    const nearest = distances.indexOf(Math.min(...distances));
    // Any change of place clears the flag, so a release hides the bubble only if the finger came
    // down on the place already shown and stayed with it.
    if (nearest !== index) isSecondTap.current = false;
    setIndex(nearest);
  };
  // The first step shows the last tip, whichever way it goes. After that the index stops at both
  // ends.
  const step = (by: -1 | 1) => setIndex(tip ? clamp(index + by, 0, last) : last);
  const keyboard = {
    onKeyDown: ({ key = '' }: { key?: string }) => {
      const by = STEPS[key];
      if (by) step(by);
    },
  };

  return (
    <View
      {...keyboard}
      {...adjustable(step)}
      aria-label={label}
      aria-valuemin={1}
      aria-valuemax={tips.length}
      aria-valuenow={(tip ? index : last) + 1}
      aria-valuetext={lines.join(', ')}
      tabIndex={0}
      onBlur={() => setIndex(-1)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent }) => {
        // Has to come before `pointAt`, which clears it again if the tap chose another place.
        isSecondTap.current = hidesByTap;
        pointAt(nativeEvent.locationX);
      }}
      onResponderMove={({ nativeEvent }) => pointAt(nativeEvent.locationX)}
      onResponderRelease={() => isSecondTap.current && setIndex(-1)}
      onPointerMove={({ nativeEvent }) => pointAt(nativeEvent.offsetX)}
      onPointerLeave={({ nativeEvent }) => nativeEvent.pointerType === 'mouse' && setIndex(-1)}
      style={StyleSheet.absoluteFill}
    >
      {tip ? <Bubble lines={lines} x={plot.xOf(tip.place)} y={tip.y} plot={plot} /> : null}
    </View>
  );
}

/** Stands on that side of its line which has more room, so that it never leaves the chart. */
function Bubble({ lines, x, y, plot }: { lines: readonly string[]; x: number; y?: number; plot: Plot }) {
  const [heading, ...amounts] = lines;
  // Both offsets count from the edges of an area as wide as the plot. With `right` at 300, an x of
  // 100 puts the bubble's left edge at 108, and an x of 200 puts its right edge at 192.
  const side = x < plot.right / 2 ? { left: x + 8 } : { right: plot.right - x + 8 };
  return (
    <View aria-hidden style={[styles.area, { width: plot.right, height: plot.height }]}>
      <View style={[styles.line, { left: x - 1 }]} />
      {y === undefined ? null : <View style={[styles.dot, { left: x - 5, top: plot.yOf(y) - 5 }]} />}
      <View style={[styles.bubble, side]}>
        <ScalingText size={12} color={brand.colors.light_text}>
          {heading}
        </ScalingText>
        {amounts.map((amount, index) => (
          <ScalingText key={index} variant="h8">
            {amount}
          </ScalingText>
        ))}
      </View>
    </View>
  );
}

const { chart, white, grey, container_background } = brand.colors;

const styles = StyleSheet.create({
  area: { pointerEvents: 'none' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 2, backgroundColor: grey },
  dot: {
    position: 'absolute',
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: white,
    backgroundColor: chart,
  },
  bubble: {
    ...brand.styles.shadow,
    position: 'absolute',
    top: 4,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: brand.controlRadius,
    backgroundColor: container_background,
  },
});
