import { Animated, Platform, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { Avatar } from '@/ui/images/Avatar';

export const HEADER = 260;
export const PORTRAIT = 130;
/** On iOS the header's room is an inset, and the offset starts above 0. */
export const TOP = Platform.OS === 'ios' ? -HEADER : 0;

/** Lies over the foot of the header, and leaves before the header has shrunk. */
export function Portrait({ uri, name, scrollY }: { uri: string | null; name: string; scrollY: Animated.Value }) {
  const between = (start: number, end: number, values: [number, number]) =>
    scrollY.interpolate({ inputRange: [TOP + start, TOP + end], outputRange: values, extrapolate: 'clamp' });
  const look = {
    opacity: between(PORTRAIT / 2, PORTRAIT, [1, 0]),
    transform: [{ translateY: between(0, PORTRAIT, [0, -PORTRAIT]) }],
  };
  return (
    <Animated.View style={[styles.portrait, look]}>
      <Avatar uri={uri} name={name} size={PORTRAIT} style={styles.ring} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  portrait: { position: 'absolute', top: HEADER - 75, left: 16, pointerEvents: 'none' },
  ring: { borderWidth: 3, borderColor: brand.colors.white },
});
