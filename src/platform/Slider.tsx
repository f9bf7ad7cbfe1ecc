import NativeSlider from '@react-native-community/slider';
import { useState } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { clamp } from '@/lib/numbers';
import { adjustable } from './adjustable';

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

/** On a long track, a swipe of who listens moves by a twentieth of it, as Android's sliders do. */
const PARTS = 20;

export function Slider(props: SliderProps) {
  const { label, value, min, max, step = 1, color, restColor = color, disabled, valueText, style, onChange } = props;
  // Writing the value back to the control in the middle of a drag makes the thumb jump.
  const [heldAt, setHeldAt] = useState<number | null>(null);
  const text = valueText ?? String(value);

  const move = (by: -1 | 1) => {
    if (disabled) return;
    const moved = clamp(value + by * Math.max(step, Math.trunc((max - min) / PARTS)), min, max);
    onChange(moved);
    props.onRelease?.(moved);
  };
  // iPhones count the library's view as the element, which VoiceOver can't set. Android's slider speaks for itself.
  const spoken = Platform.OS === 'ios' && {
    ...adjustable(move),
    'aria-label': label,
    'aria-valuetext': text,
    'aria-disabled': disabled,
  };

  return (
    <View {...spoken} style={[{ height: 40, alignSelf: 'stretch', justifyContent: 'center' }, style]}>
      <NativeSlider
        accessibilityLabel={label}
        accessibilityValue={{ text }}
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
    </View>
  );
}
