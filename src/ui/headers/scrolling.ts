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
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
  clipped: { overflow: 'hidden' },
});
