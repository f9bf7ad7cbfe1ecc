/*
 * Draws the chart as layers: dotted circles at the back, then one quarter-disc per style, then a
 * white cross with the numbers on top. The layers are placed absolutely and get no box of their
 * own here, so the parent has to be a box of `size` by `size`. Discs, circles and numbers take
 * their lengths from `pointLength`, which keeps them on one scale. Without scores, only the
 * circles, the cross and its scale are drawn.
 */
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Text } from 'react-native-svg';
import { brand } from '@/config/style';
import { useGrowth } from '@/ui/charts/useGrowth';
import { type LifoValues, pointLength, quadrants } from './quadrants';

interface Props {
  size: number;
  scores?: LifoValues;
}

/** Four quarter-discs that grow to their scores, on a grid of circles. */
export function LifoDiscs({ size, scores }: Props) {
  // The four discs share this one value, so they grow in step. It is used as a scale: at 1 a disc
  // has exactly the radius of its score.
  const grown = useGrowth(1, { delay: 600, duration: 1000, isTransform: true });
  const half = size / 2;
  return (
    <>
      <Grid size={size} />
      {scores
        ? quadrants.map(({ code, vertical, horizontal, color }) => {
            // At a size of 300, a score of 27 gives 27 × 300 / 72 = 112.5, and 36 gives 150, which
            // reaches the edge.
            const radius = scores[code] * pointLength(size);
            const circle = { width: 2 * radius, height: 2 * radius, borderRadius: radius, backgroundColor: color };
            // The two sides that face the middle of the chart get the negative offset, for the top
            // right quarter `bottom` and `left`. This puts the centre of the disc on that corner,
            // and since scaling works from the centre, the disc grows outwards from the middle of
            // the chart.
            const middle = {
              [vertical === 'top' ? 'bottom' : 'top']: -radius,
              [horizontal === 'left' ? 'right' : 'left']: -radius,
            };
            // This box clips the disc to its own quarter. Without the hidden overflow, a full
            // circle would spread over the neighbouring quarters.
            return (
              <View
                key={code}
                style={[styles.quadrant, styles[vertical], styles[horizontal], { width: half, height: half }]}
              >
                <Animated.View style={[styles.layer, circle, middle, { transform: [{ scale: grown }] }]} />
              </View>
            );
          })
        : null}
      <Figures size={size} scores={scores} />
    </>
  );
}

/**
 * Scores 8, 10 and so on up to 36, whose circle touches the edge of the drawing.
 */
const circles = Array.from({ length: 15 }, (_, index) => 8 + 2 * index);

function Grid({ size }: Props) {
  const middle = size / 2;
  return (
    <Svg width={size} height={size} style={styles.layer}>
      <G fill="none" stroke={brand.colors.text.dark} strokeWidth={0.5} strokeDasharray={[1, 2]}>
        {circles.map((value) => (
          <Circle key={value} cx={middle} cy={middle} r={value * pointLength(size)} />
        ))}
      </G>
    </Svg>
  );
}

/** A white cross with the scale, and the four scores. */
function Figures({ size, scores }: Props) {
  const middle = size / 2;
  // Halfway out, on the diagonals.
  const aside = 15 * pointLength(size) * Math.SQRT1_2;
  // The cross has to come first: later shapes are painted over earlier ones, and the numbers of
  // the scale lie on its white bars.
  return (
    <Svg width={size} height={size} style={styles.layer}>
      <Path d={`M${middle} 0V${size}M0 ${middle}H${size}`} stroke={brand.colors.white} strokeWidth={20} />
      <G textAnchor="middle" fontFamily={brand.fonts.body.fontFamily} fontSize={10} fill={brand.colors.text.dark}>
        {[10, 20, 30].flatMap((value) => {
          const out = value * pointLength(size);
          // Right, down, left and up, as `y` grows downwards.
          const places = [
            [out, 0],
            [0, out],
            [-out, 0],
            [0, -out],
          ] as const;
          // Text stands on its baseline, so 5 more brings digits of size 10 to about the middle of
          // the bar. The place serves as key because a value is repeated on four sides.
          return places.map(([x, y]) => (
            <Text key={`${x} ${y}`} x={middle + x} y={middle + y + 5}>
              {value}
            </Text>
          ));
        })}
      </G>
      {scores
        ? quadrants.map(({ code, vertical, horizontal, ink }) => (
            <Text
              key={code}
              x={middle + (horizontal === 'right' ? aside : -aside)}
              y={middle + (vertical === 'top' ? 20 - aside : 10 + aside)}
              textAnchor="middle"
              fontFamily={brand.fonts.h1.fontFamily}
              fontSize={32}
              fill={ink}
            >
              {scores[code]}
            </Text>
          ))
        : null}
    </Svg>
  );
}

/**
 * The names `top`, `bottom`, `left` and `right` must match the values in `quadrants`, which are
 * used to look them up.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute' },
  quadrant: { position: 'absolute', overflow: 'hidden' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  left: { left: 0 },
  right: { right: 0 },
});
