/*
 * Draws an on/off control whose state belongs to its owner. One progress value drives both the
 * fading colour layer and the sliding thumb, so the two can't drift apart. `Switch` wraps that
 * drawing in a pressable with the switch role, while `SwitchTrack` can be used alone where
 * something else takes the press.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '../buttons/Touchable';
import { useToggleProgress } from '../motion/useToggleProgress';

export interface SwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
}

/** Track and thumb alone, for a row that is itself the switch. */
export function SwitchTrack({ value }: { value: boolean }) {
  const progress = useToggleProgress(value, 160);
  // The thumb's whole way: a track of 48 less a padding of 3 on both sides and a thumb of 22
  // leaves 20. Change these sizes together.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 20] });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.on, { opacity: progress }]} />
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </View>
  );
}

/**
 * A press hands over the opposite of `value` and changes nothing here, so the thumb moves once the
 * owner passes the new value back.
 */
export function Switch({ label, value, onValueChange, disabled }: SwitchProps & { label: string }) {
  return (
    <Touchable
      role="switch"
      label={label}
      aria-checked={value}
      disabled={disabled}
      hitSlop={8}
      pressedOpacity={0.8}
      onPress={() => onValueChange(!value)}
      style={disabled && styles.disabled}
    >
      <SwitchTrack value={value} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  track: {
    width: 48,
    height: 28,
    padding: 3,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: brand.colors.grey,
  },
  on: { ...StyleSheet.absoluteFill, backgroundColor: brand.colors.primary },
  thumb: {
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: '#fff',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
  },
});
