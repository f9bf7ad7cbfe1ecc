import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { nativeDriver } from '../motion/nativeDriver';

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** For an animated scroll view: writes its offset into `scrollY`, without drawing anything again. */
export const trackScroll = (scrollY: Animated.Value, listener?: ScrollHandler): ScrollHandler =>
  Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: nativeDriver, listener });

/** Makes values that run evenly from one number to another while the offset runs from `start` to `end`. */
export const over = (scrollY: Animated.Value, start: number, end: number) => (from: number, to: number) =>
  scrollY.interpolate({ inputRange: [start, Math.max(end, start + 1)], outputRange: [from, to], extrapolate: 'clamp' });

export const shifted = (translateY: Animated.AnimatedInterpolation<string | number>) => ({
  transform: [{ translateY }],
});

export const layers = StyleSheet.create({
  // Of views that lie over each other, Android reads first what begins farther left.
  band: { position: 'absolute', top: 0, left: -1, right: -1, paddingHorizontal: 1 },
  /** For what comes after the bands, so that it is also read after them. */
  beneath: { flex: 1, zIndex: -1 },
  clipped: { overflow: 'hidden' },
});
