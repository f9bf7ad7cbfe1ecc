/*
 * Draws the two form fields that consist of text: one to type in and one that just states
 * something. Both take their box, lead and error line from `fieldParts`, so they match the form's
 * other fields. The owner holds the text, and the focus is the one thing followed here. The error
 * stands below the box, outside its border, and also turns the icon of a filled field red.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '../../buttons/Touchable';
import { Text } from '../../text/Text';
import { TextInput } from '../TextInput';
import { useFocusRing } from '../useFocusRing';
import { boxStyle, ErrorLine, errorOf, FieldPicture, inkOf, Lead, nameOf } from './fieldParts';
import type { InfoFieldProps, TextFieldProps } from './types';

/**
 * A `value` of null, '' or 0 leaves the input empty, so the placeholder shows, and hides the unit
 * with it.
 */
export function TextField(field: TextFieldProps) {
  const { underlined, rightIcon, value } = field;
  // The owner's `onBlur` goes through the hook, whose `handlers` are spread on the input. Passing
  // it to the input as well would replace the hook's own handler.
  const { ring, focused, handlers } = useFocusRing({ onBlur: field.onBlur });
  const error = errorOf(field);
  // The filled look has no trailing icon, even if one is given. With `onPressRightIcon` it becomes
  // a button, otherwise a plain picture in the same space.
  const trailing = underlined && rightIcon ? <FieldPicture icon={rightIcon} /> : null;

  return (
    <>
      <View style={[boxStyle(field), underlined ? focused && styles.focusedLine : ring, field.inputFieldStyle]}>
        <Lead field={field} invalid={!!error} />
        <TextInput
          {...handlers}
          label={nameOf(field)}
          aria-invalid={!!error}
          aria-disabled={field.disabled}
          value={value ? String(value) : ''}
          placeholder={field.placeholder}
          editable={!field.disabled}
          onChangeText={(text) => field.onChangeText?.(text)}
          returnKeyType="done"
          keyboardType={field.keyboardType}
          autoCapitalize={field.autoCapitalize}
          autoComplete={field.autoComplete}
          autoFocus={field.autoFocus}
          secureTextEntry={field.secureTextEntry}
          maxLength={field.maxLength}
          onSubmitEditing={field.onSubmitEditing}
          doneBar={field.doneBar}
          style={[
            styles.input,
            { color: inkOf(field, underlined ? brand.colors.label : undefined) },
            underlined && field.label ? styles.afterLabel : null,
            field.disabled && styles.inert,
            field.textStyle,
          ]}
        />
        {value && field.unit ? (
          <Text variant="text" color={brand.colors.light_text} style={styles.unit}>
            {field.unit}
          </Text>
        ) : null}
        {trailing && field.onPressRightIcon ? (
          <Touchable label={field.rightIconLabel} onPress={field.onPressRightIcon} hitSlop={8} style={styles.trailing}>
            {trailing}
          </Touchable>
        ) : (
          trailing && <View style={styles.trailing}>{trailing}</View>
        )}
      </View>
      <ErrorLine error={error} />
    </>
  );
}

/**
 * There is no input and so no focus to follow, yet an error can still show once the field is
 * touched. `bare` comes after the box styles, so its white ground wins even over the one of a
 * disabled field.
 */
export function InfoField(field: InfoFieldProps) {
  const error = errorOf(field);
  return (
    <>
      <View style={[boxStyle(field), styles.bare]}>
        <Lead field={field} invalid={!!error} />
        <Text variant="text" color={brand.colors.text.dark} style={[styles.info, field.textStyle]}>
          {field.infoText}
        </Text>
      </View>
      <ErrorLine error={error} />
    </>
  );
}

/**
 * `focusedLine` changes a colour and no width, so nothing moves when the field gets the focus.
 */
const styles = StyleSheet.create({
  // With the edge of the box, as high as the fields that open a choice.
  input: { ...brand.fonts.text, flex: 1, minWidth: 60, minHeight: 38 },
  afterLabel: { textAlign: 'right' },
  // A disabled field may lie inside a row that takes the press.
  inert: { pointerEvents: 'none' },
  focusedLine: { borderBottomColor: brand.colors.primary },
  // Ends where the arrows of other fields do.
  unit: { paddingLeft: 14, paddingRight: 4 },
  trailing: { width: 32, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
  bare: { borderWidth: 0, backgroundColor: 'white' },
  info: { flex: 1, paddingVertical: 6 },
});
