import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { brand } from '@/config/style';
import { ScalingText } from '@/ui/text/ScalingText';
import { type LifoValues, profilePosition } from './quadrants';

interface Props {
  values: LifoValues;
  /** The size of the drawing that it lies on. */
  size: number;
  color: string;
  /** Whose profile it is, where there are several. */
  user?: string;
}

export function ProfileDot({ values, size, color, user }: Props) {
  const { x, y } = profilePosition(values, size);
  return (
    <>
      <View style={[styles.dot, { left: x - 5, top: y - 5, backgroundColor: color }]} />
      {user ? (
        <View style={[styles.tag, x < size / 2 ? { right: size - x + 9 } : { left: x + 9 }, { top: y - 11 }]}>
          <ScalingText variant="h8" size={11} align="center">
            {user}
          </ScalingText>
        </View>
      ) : null}
    </>
  );
}

/** From one profile to another, with its tip at the rim of that one's dot. */
export function ProfileArrow({ from, to, size }: Pick<Props, 'size'> & { from: LifoValues; to: LifoValues }) {
  const start = profilePosition(from, size);
  const end = profilePosition(to, size);
  const length = Math.hypot(end.x - start.x, end.y - start.y);
  // It lies flat, and is turned about its start.
  const angle = Math.atan2(end.y - start.y, end.x - start.x);
  return length > 5 ? (
    <View style={[styles.arrow, { left: start.x, top: start.y - 3.5, transform: [{ rotate: `${angle}rad` }] }]}>
      <Svg width={length} height={7}>
        <Path d={`M0 3.5H${length}`} stroke="red" />
        <Path d={`M${length - 5} 3.5l-10 -3.5v7z`} fill="red" />
      </Svg>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  dot: { ...brand.styles.shadow, position: 'absolute', width: 10, height: 10, borderRadius: 5 },
  tag: {
    ...brand.styles.shadow,
    position: 'absolute',
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: brand.colors.white,
  },
  arrow: { position: 'absolute', transformOrigin: 'left' },
});
