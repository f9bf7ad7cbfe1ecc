/*
 * Lays out a few choices as radio buttons in a row that wraps. It holds no state: a press reports
 * the value, and the dot moves once the owner passes that value back.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '../../buttons/Touchable';
import { Text } from '../../text/Text';
import { nameOf } from './fieldParts';
import type { ChoiceValue, RadioFieldProps } from './types';

/**
 * Values are compared with `===`, so the number 1 does not match the text '1', and a `value` that
 * matches no choice leaves all circles empty. They are the React keys as well and must be unique
 * within the list. The circle takes the press, with 10 points around it, and the title beside it
 * does not.
 */
export function RadioField<Value extends ChoiceValue>(field: RadioFieldProps<Value>) {
  return (
    <View role="radiogroup" aria-label={nameOf(field) || undefined} style={styles.row}>
      {field.radioValues.map(({ value, title }) => (
        <View key={value} style={styles.share}>
          <Touchable
            role="radio"
            label={title}
            aria-checked={value === field.value}
            disabled={field.disabled}
            hitSlop={10}
            onPress={() => field.onChangeText?.(value)}
            style={[styles.circle, field.radioStyle]}
          >
            {value === field.value ? <View style={styles.dot} /> : null}
          </Touchable>
          <Text variant="text" color={brand.colors.text.dark} style={[styles.title, field.textStyle]}>
            {title}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * A choice may grow to fill its line but never beyond the row's width, and the title shrinks
 * within it, so a long one wraps instead of running out of the form.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  share: { flexGrow: 1, minHeight: 40, maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  circle: {
    width: 24,
    height: 24,
    marginRight: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: brand.colors.light_text,
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: brand.colors.primary },
  title: { flexShrink: 1 },
});
