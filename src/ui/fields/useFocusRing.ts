import { useState } from 'react';
import { Platform, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';

interface Handlers {
  onFocus?: () => void;
  onBlur?: () => void;
}

const WIDTH = 1.5;

/** A new shadow or outline gives an Android field its system's padding back. So the outline is there from the start. */
const ringOf = (focused: boolean, color: string): ViewStyle | undefined => {
  if (Platform.OS === 'android')
    return { outlineWidth: WIDTH, outlineOffset: -WIDTH, outlineColor: focused ? color : 'transparent' };
  return focused ? { boxShadow: `inset 0 0 0 ${WIDTH}px ${color}` } : undefined;
};

/** `ring` goes on a field's box and `handlers` on its input: the box is outlined while the member types in it. */
export function useFocusRing({ onFocus, onBlur }: Handlers, color: string = brand.colors.primary) {
  const [focused, setFocused] = useState(false);
  const handlers = {
    onFocus() {
      setFocused(true);
      onFocus?.();
    },
    onBlur() {
      setFocused(false);
      onBlur?.();
    },
  };
  return { ring: ringOf(focused, color), focused, handlers };
}
