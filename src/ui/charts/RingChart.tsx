import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { brand } from '@/config/style';
import { useGrowth } from './useGrowth';

interface Props {
  /** Clockwise from the top. */
  slices: readonly { value: number; color: string }[];
  /** What the whole ring stands for; by default all slices together. */
  total?: number;
  size?: number;
  thickness?: number;
  /** Of the part that no slice covers. */
  track?: string;
  /** In the middle. */
  children?: ReactNode;
}

/** Shares of a whole. The text beside it has to say the same, since it is only a picture. */
export function RingChart({ slices, total, size = 120, thickness = 30, track, children }: Props) {
  const sumOf = (some: typeof slices) => some.reduce((sum, { value }) => sum + value, 0);
  const whole = total ?? sumOf(slices);
  const radius = (size - thickness) / 2;
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: thickness };
  const arcs = slices.map(({ color }, index) => ({ color, end: sumOf(slices.slice(0, index + 1)) }));

  return (
    <View style={{ width: size, height: size }}>
      <View aria-hidden style={styles.turned}>
        <Svg width={size} height={size}>
          <Circle {...circle} stroke={track ?? brand.colors.grey_background} />
          {/* Each reaches back to the top, under those before it. */}
          {arcs.reverse().map(({ color, end: reach }, index) => (
            <Arc key={index} {...circle} stroke={color} share={whole > 0 ? Math.min(reach / whole, 1) : 0} />
          ))}
        </Svg>
      </View>
      <View style={styles.middle}>{children}</View>
    </View>
  );
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

function Arc({ share, ...circle }: { share: number; r: number; stroke: string }) {
  const length = 2 * Math.PI * circle.r;
  const grown = useGrowth(share * length);
  return (
    <AnimatedCircle
      {...circle}
      strokeDasharray={[length, length]}
      strokeDashoffset={Animated.subtract(length, grown)}
    />
  );
}

const styles = StyleSheet.create({
  turned: { transform: [{ rotate: '-90deg' }] },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
