/*
 * Shows a picture, a text and whatever the caller puts below them, such as a button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** Stands in place of a list without groups, with the way on below it. */
export function GroupsEmpty({ text, children }: { text: string; children?: ReactNode }) {
  return (
    <View style={styles.empty}>
      <Picture name="groups_empty" width={200} height={160} />
      <Text align="center" color={brand.colors.light_text} style={styles.text}>
        {text}
      </Text>
      {children}
    </View>
  );
}

/**
 * Grows to the height that its container has to spare, which centres the content; with less room
 * it keeps its natural height.
 */
const styles = StyleSheet.create({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  text: { maxWidth: 300, lineHeight: 20 },
});
