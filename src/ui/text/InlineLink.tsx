import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { brand } from '@/config/style';

interface Props {
  onPress: () => void;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A link inside a text, whose font it inherits. Underlined, so that it does not rely on its colour. */
export function InlineLink({ onPress, style, children }: Props) {
  // A browser only presses a link by Enter when it has an address of its own.
  const keyboard = { onKeyDown: ({ key }: { key?: string }) => key === 'Enter' && onPress() };
  return (
    <Text
      role="link"
      onPress={onPress}
      {...keyboard}
      style={[{ color: brand.colors.text.link, textDecorationLine: 'underline' }, style]}
    >
      {children}
    </Text>
  );
}
