import { useSpoken } from '@/platform/useSpoken';
import { Text, type TextProps } from './Text';

type Props = Omit<TextProps, 'children'> & { children: string | undefined };

/** A text that a screen reader says as it appears and as it changes, such as what is wrong with an answer. */
export function SpokenText({ children, ...rest }: Props) {
  return (
    <Text {...useSpoken(children)} {...rest}>
      {children}
    </Text>
  );
}
