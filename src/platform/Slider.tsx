import NativeSlider from '@react-native-community/slider';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SliderProps {
  label: string;
  value: number;
  min: number;
  max: number;
  step?: number;
  color: string;
  /** Of the track beyond the thumb, when it differs. */
  restColor?: string;
  disabled?: boolean;
  /** What a screen reader says in place of the bare number. */
  valueText?: string;
  style?: StyleProp<ViewStyle>;
  onChange: (value: number) => void;
  /** The member has let go of the thumb. */
  onRelease?: (value: number) => void;
}

export function Slider(props: SliderProps) {
  const { label, value, min, max, step = 1, color, restColor = color, disabled, valueText, style, onChange } = props;
  // Writing the value back to the control in the middle of a drag makes the thumb jump.
  const [heldAt, setHeldAt] = useState<number | null>(null);
  return (
    <NativeSlider
      accessibilityLabel={label}
      aria-valuetext={valueText}
      style={[{ height: 40, alignSelf: 'stretch' }, style]}
      value={heldAt ?? value}
      minimumValue={min}
      maximumValue={max}
      step={step}
      disabled={disabled}
      tapToSeek
      minimumTrackTintColor={color}
      maximumTrackTintColor={restColor}
      thumbTintColor={color}
      onSlidingStart={() => setHeldAt(value)}
      onSlidingComplete={(released) => {
        setHeldAt(null);
        props.onRelease?.(released);
      }}
      onValueChange={onChange}
    />
  );
}
