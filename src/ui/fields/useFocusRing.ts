import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { brand } from '@/config/style';

interface Handlers {
  onFocus?: () => void;
  onBlur?: () => void;
}

/** `ring` goes on a field's box and `handlers` on its input: the box is outlined while the member types in it. */
export function useFocusRing({ onFocus, onBlur }: Handlers, color: string = brand.colors.primary) {
  const [focused, setFocused] = useState(false);
  const ring: ViewStyle | undefined = focused ? { boxShadow: `inset 0 0 0 1.5px ${color}` } : undefined;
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
  return { ring, handlers };
}
