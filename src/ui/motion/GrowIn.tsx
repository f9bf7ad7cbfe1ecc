import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useToggleProgress } from './useToggleProgress';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Grows as it appears. The movement belongs to it and not to whoever draws it now and then: on a phone, an animation
 * that starts just as its view goes takes the screen down.
 */
export function GrowIn({ style, children }: Props) {
  const scale = useToggleProgress(true, 250);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
}
