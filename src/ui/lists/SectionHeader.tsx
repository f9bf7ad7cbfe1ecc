/*
 * Draws a group's title as small, muted capitals with the heading role.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '../text/Text';

/** The small heading above a group of rows. */
export function SectionHeader({ title, style }: { title: string; style?: StyleProp<TextStyle> }) {
  // The caller's style comes last and wins property by property: `paddingTop: 4` replaces the 20
  // here, while the bottom padding of 8 stays.
  return (
    <Text role="heading" variant="h8" color={brand.colors.light_text} style={[styles.heading, style]}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8, letterSpacing: 0.8, textTransform: 'uppercase' },
});
