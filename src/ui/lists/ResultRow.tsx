/*
 * Draws one result as a row, with its name and value at the left and an optional change at the
 * right. The same contents go into a plain view or, when `onPress` is given, into a pressable row
 * that ends in an arrow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Touchable } from '../buttons/Touchable';
import { Picture } from '../Picture';
import { Text } from '../text/Text';

interface Props {
  name: string;
  value: string;
  /**
   * The caller picks the colour along with the text, so this row does not judge whether a change
   * is good or bad.
   */
  change?: { text: string; color: string };
  onPress?: () => void;
  /** Under the value. */
  children?: ReactNode;
}

/** A value under its name, and how it has changed. */
export function ResultRow({ name, value, change, onPress, children }: Props) {
  // Built once for both wrappers, so a pressable row and a plain one cannot drift apart in their
  // contents.
  const content = (
    <>
      <View style={styles.texts}>
        <Text variant="smallLabel" color={brand.colors.light_text}>
          {name}
        </Text>
        <Text variant="subTitle" size={16}>
          {value}
        </Text>
        {children}
      </View>
      {change ? (
        <Text variant="h7" color={change.color}>
          {change.text}
        </Text>
      ) : null}
      {onPress ? <Picture name="arrow_right" size={18} color={brand.colors.grey} /> : null}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  // The label is made of the name, the value and the change's text, which is undefined without a
  // change. `children` are not part of it.
  return (
    <Touchable label={joinTexts([name, value, change?.text])} onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  );
}

/**
 * The texts take the free width, which pushes the change and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { flex: 1, gap: 3 },
});
