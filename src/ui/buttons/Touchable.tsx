import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { textOf } from '@/lib/text';
import { pressExtras } from '@/platform/pressExtras';

export interface TouchableProps
  extends Omit<PressableProps, 'aria-label' | 'children' | 'style' | 'onPress' | 'onLongPress'> {
  /** What a screen reader calls the control. It is read in place of the contents. */
  label: string;
  onPress?: () => void;
  onLongPress?: () => void;
  /** 1 for no feedback. */
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** The base of everything that can be pressed. Never put one inside another: a screen reader reaches only the outer. */
export function Touchable({
  label,
  role = 'button',
  onPress,
  onLongPress,
  pressedOpacity = 0.5,
  style,
  ...rest
}: TouchableProps) {
  return (
    <Pressable
      {...rest}
      {...(!rest.disabled && pressExtras({ onSpace: role === 'button' ? undefined : onPress, onLongPress }))}
      role={role}
      aria-label={textOf(label)}
      onPress={() => onPress?.()}
      onLongPress={onLongPress && (() => onLongPress())}
      style={({ pressed }) => [style, pressed && pressedOpacity < 1 && { opacity: pressedOpacity }]}
    />
  );
}
