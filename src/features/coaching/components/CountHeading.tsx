/*
 * Puts a count in brackets behind a title, in a lighter colour, as in "Tests (3)"; nested in one
 * text, both wrap together as a single heading.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '@/ui/text/Text';

interface Props {
  title: string;
  count: number;
  style?: StyleProp<TextStyle>;
}

/** A section's title, with how much the section holds. */
export const CountHeading = ({ title, count, style }: Props) => (
  <Text role="heading" variant="h4" style={style}>
    {title}{' '}
    <Text variant="h4" color={brand.colors.light_text}>
      ({count})
    </Text>
  </Text>
);
