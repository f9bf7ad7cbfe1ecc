import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { textOf } from '@/lib/text';
import { pressExtras } from '@/platform/pressExtras';
import { asAction } from './asAction';

export interface TouchableProps
  extends Omit<PressableProps, 'aria-label' | 'children' | 'style' | 'onPress' | 'onLongPress'> {
  /** What a screen reader calls the control. It is read in place of the contents. */
  label: string;
  onPress?: () => void;
  onLongPress?: () => void;
  /** What a long press does. A screen reader offers it as an action: "More actions" unless given. */
  longPressLabel?: string;
  /** Whether it is the chosen one, for a role that has no such state. Phones only know "selected". */
  'aria-pressed'?: boolean;
  'aria-current'?: boolean;
  /** An earlier press is still at work: others are ignored. Disabled, it would lose a browser's focus. */
  busy?: boolean;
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
  longPressLabel,
  busy,
  pressedOpacity = 0.5,
  style,
  ...rest
}: TouchableProps) {
  const press = () => !busy && onPress?.();
  return (
    <Pressable
      {...rest}
      {...(onLongPress && asAction(onLongPress, longPressLabel))}
      {...(!rest.disabled && pressExtras({ onSpace: role === 'button' || !onPress ? undefined : press, onLongPress }))}
      role={role}
      accessibilityState={{ selected: rest['aria-pressed'] ?? rest['aria-current'] }}
      aria-label={textOf(label)}
      aria-busy={busy ?? rest['aria-busy']}
      onPress={press}
      onLongPress={onLongPress && (() => onLongPress())}
      style={({ pressed }) => [style, pressed && !busy && pressedOpacity < 1 && { opacity: pressedOpacity }]}
    />
  );
}
