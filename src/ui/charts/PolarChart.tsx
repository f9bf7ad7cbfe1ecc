/*
 * Draws values as white sectors of equal angle, whose radius grows with the value, over fixed
 * rings and spokes with titles around them. The centre is derived from the measured width, so
 * nothing is drawn before layout. Only the layer of sectors is scaled as it appears; it fills the
 * chart, so it grows from the common centre.
 */
import { arc } from 'd3-shape';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';
import { brand } from '@/config/style';
import { amountText } from '@/i18n/unitTexts';
import { clamp } from '@/lib/numbers';
import { useToggleProgress } from '../motion/useToggleProgress';
import { ScalingText } from '../text/ScalingText';

export interface PolarValue {
  /**
   * Has to differ from the others, since it is the key of the spoke, the sector and the title.
   */
  title: string;
  value: number;
}

interface Props {
  label: string;
  /** Clockwise from the top. */
  values: readonly PolarValue[];
  /** What reaches the outer ring. */
  max: number;
}

const HEIGHT = 300;
/**
 * Leaves 52 above and below the rings: 26 to the middle of a title, 18 for its other half and 8 to
 * spare.
 */
const RADIUS = 98;
const TITLE = { width: 84, height: 36 };
/**
 * Shares of `max`: if that is 20, the rings stand for 5, 10, 15 and 20.
 */
const RINGS = [0.25, 0.5, 0.75, 1];
const { white } = brand.colors;

/** Values that start from a common centre, each in a direction of its own. White, for a coloured ground. */
export function PolarChart({ label, values, max }: Props) {
  const [width, setWidth] = useState(0);
  const scale = useToggleProgress(true, 2000);
  const [x, y] = [width / 2, HEIGHT / 2];
  // In radians. The 1 keeps an empty list from dividing by zero.
  const turn = (2 * Math.PI) / Math.max(values.length, 1);
  // Index 0 points straight up and the rest follow clockwise, as y grows downwards. With four
  // values, index 1 lies at `x + distance`, level with the centre.
  const at = (index: number, distance: number) => ({
    x: x + Math.sin(index * turn) * distance,
    y: y - Math.cos(index * turn) * distance,
  });
  // Each sector reaches half a turn to both sides of its spoke: with four values the first spans
  // -45 to 45 degrees. d3 also measures from the top clockwise, so it agrees with `at`. A value of
  // 5 with a `max` of 20 gets a radius of 24.5. `max` must be above 0, as it divides.
  const sector = arc<{ value: number; index: number }>()
    .innerRadius(0)
    .outerRadius(({ value }) => (clamp(value, 0, max) / max) * RADIUS)
    .startAngle(({ index }) => (index - 0.5) * turn)
    .endAngle(({ index }) => (index + 0.5) * turn);

  return (
    <View
      accessible
      role="img"
      aria-label={[label, ...values.map(({ title, value }) => `${title} ${amountText(value)}`)].join(', ')}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.chart}
    >
      {width > 0 ? (
        <>
          <Svg width={width} height={HEIGHT} style={styles.layer}>
            {RINGS.map((share) => (
              <Circle key={share} cx={x} cy={y} r={share * RADIUS} fill="none" stroke={white} strokeOpacity={0.5} />
            ))}
            {values.map(({ title }, index) => {
              const end = at(index, RADIUS);
              return <Line key={title} x1={x} y1={y} x2={end.x} y2={end.y} stroke={white} strokeOpacity={0.5} />;
            })}
          </Svg>
          <Animated.View style={[styles.layer, { transform: [{ scale }] }]}>
            <Svg width={width} height={HEIGHT}>
              {values.map(({ title, value }, index) => (
                <Path
                  key={title}
                  d={sector({ value, index }) ?? ''}
                  transform={`translate(${x} ${y})`}
                  fill={white}
                  fillOpacity={0.75}
                  stroke={brand.colors.primary}
                />
              ))}
            </Svg>
          </Animated.View>
          {values.map(({ title }, index) => {
            // Rounded, since the sine of half a turn isn't exactly 0 in floating point. Titles
            // almost straight above or below count as centred too.
            const side = Math.round(Math.sin(index * turn) * 10);
            // Half the height of a centred title, 18, reaches back towards the rings, so 26 leaves
            // the same gap of 8 as at the sides.
            const { x: edge, y: middle } = at(index, RADIUS + (side === 0 ? 26 : 8));
            // Beside the rings a title starts at their edge, and above and below them it stands in the middle.
            const left = edge - TITLE.width * (side === 0 ? 0.5 : side > 0 ? 0 : 1);
            const align = side === 0 ? 'center' : side > 0 ? 'left' : 'right';
            return (
              <View key={title} style={[styles.title, { left, top: middle - TITLE.height / 2 }]}>
                <ScalingText variant="h8" color={white} align={align} numberOfLines={2}>
                  {title}
                </ScalingText>
              </View>
            );
          })}
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: HEIGHT },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  title: { ...TITLE, position: 'absolute', justifyContent: 'center' },
});
