/*
 * Shows one choice of a list and lets it be changed in a sheet. Two things are kept apart: the
 * confirmed value, and the row highlighted while the sheet is open. A press sets the highlight,
 * which opens the sheet; turning to another row moves the highlight; selecting makes that row the
 * confirmed value and tells the owner, and cancelling drops it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '../../buttons/Touchable';
import { Picture } from '../../Picture';
import { ChoiceSheet } from '../../sheets/ChoiceSheet';
import { Text } from '../../text/Text';
import { useFollowing } from '../useFollowing';
import { boxStyle, inkOf, Lead, nameOf } from './fieldParts';
import type { ChoiceValue, PickerFieldProps } from './types';

export function PickerField<Value extends ChoiceValue, Id>(field: PickerFieldProps<Value, Id>) {
  const { pickerValues, placeholder, icon, underlined, textStyle } = field;
  const [confirmed, setConfirmed] = useFollowing(field.value);
  // The highlighted row, while the sheet is open.
  const [highlighted, setHighlighted] = useState<number | null>(null);
  // An open sheet's highlight goes first, so the field behind it shows that row's title too. `??`
  // is needed because row 0 is a highlight like the others. Without a highlight the confirmed
  // value is looked up, and one that is not in the list gives -1, which becomes row 0: the first
  // choice is then shown, though nobody has been told of it.
  const index =
    highlighted ??
    Math.max(
      0,
      pickerValues.findIndex(({ value }) => value === confirmed),
    );
  // Undefined when the list is empty.
  const choice = pickerValues[index];
  const name = nameOf(field) || strings('select');
  // The light colour takes hold just where the field has a `textStyle`, since `inkOf` ignores its
  // second argument otherwise.
  const color = inkOf(field, choice?.title ? undefined : brand.colors.light_text);
  // Whether `Lead` has something to draw. In the filled look it draws no label, so a label counts
  // in the underlined look alone; without a lead the placeholder stands there as the name.
  const led = icon || (underlined && field.label);

  // `choice` was taken in this render, so clearing the highlight first doesn't change what is
  // reported. With an empty list the sheet just closes.
  const select = () => {
    setHighlighted(null);
    if (!choice) return;
    setConfirmed(choice.value);
    field.onChangeText?.(choice.value);
    if (!underlined) field.onConfirm?.(choice.id);
  };

  return (
    <>
      <Touchable
        label={choice?.title ? `${name}, ${choice.title}` : name}
        disabled={field.disabled}
        pressedOpacity={1}
        onPress={() => {
          // Any row but null makes the sheet visible. The sheet is closed at this point, so
          // `index` is the confirmed row and the wheel starts there.
          setHighlighted(index);
          field.onBlur?.();
        }}
        style={[boxStyle(field), field.inputFieldStyle]}
      >
        {led ? (
          <Lead field={field} />
        ) : (
          <Text variant="text" color={color} numberOfLines={2} style={[styles.name, textStyle]}>
            {placeholder}
          </Text>
        )}
        <Text
          variant="text"
          color={color}
          align={icon ? 'left' : 'right'}
          numberOfLines={1}
          style={[styles.title, !led && !!placeholder && styles.besideName, textStyle]}
        >
          {choice?.title || placeholder}
        </Text>
        <Picture name="grey_down_arrow" size={18} style={styles.arrow} />
      </Touchable>
      <ChoiceSheet
        visible={highlighted !== null}
        label={placeholder || name}
        choices={pickerValues}
        index={index}
        // A wheel may still be turning after the sheet has been closed.
        onIndexChange={(row) => setHighlighted((current) => (current === null ? null : row))}
        closeOnBackdrop={field.closeOnBackdrop ?? !!underlined}
        onSelect={select}
        onCancel={() => setHighlighted(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  name: { flexShrink: 1, marginRight: 12 },
  title: { flexGrow: 1, flexShrink: 1 },
  arrow: { marginLeft: 8 },
  // Where both do not fit, the name wraps and the choice stays whole.
  besideName: { flexShrink: 0, maxWidth: '60%', marginLeft: 'auto' },
});
