/*
 * Shows a day in a form and lets it be changed in a date sheet. The one state held here is whether
 * the sheet is open; the day itself is the owner's. A press opens the sheet, and confirming closes
 * it and passes the day to `onChangeText`, after which the field shows it once it returns as
 * `value`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { Touchable } from '../../buttons/Touchable';
import { Picture } from '../../Picture';
import { DatePicker } from '../../sheets/DatePicker';
import { Text } from '../../text/Text';
import { useToday } from '../../useNow';
import { boxStyle, Lead, nameOf } from './fieldParts';
import type { DateFieldProps } from './types';

/**
 * Where the sheet opens for a birthday that is not set. It is not a value: the field goes on
 * showing its placeholder until a day is confirmed.
 */
const LIKELY_BIRTHDAY = '1990-01-01';

export function DateField(field: DateFieldProps) {
  const { value } = field;
  // The latest day a birthday can have. It takes the place of `max`, which is ignored for
  // birthdays, while `min` still counts.
  const today = useToday();
  const [open, setOpen] = useState(false);
  return (
    <>
      <Touchable
        label={joinTexts([nameOf(field) || strings('date'), value])}
        disabled={field.disabled}
        pressedOpacity={1}
        onPress={() => {
          setOpen(true);
          // There is no input here to lose the focus, so opening the sheet is what counts as the
          // visit.
          field.onBlur?.();
        }}
        style={[boxStyle(field), field.inputFieldStyle]}
      >
        <Lead field={field} />
        <Text
          variant="text"
          numberOfLines={1}
          style={[styles.text, field.textStyle, { color: value ? brand.colors.text.dark : brand.colors.light_text }]}
        >
          {value || field.placeholder}
        </Text>
        <Picture name="grey_down_arrow" size={18} style={[styles.arrow, !field.underlined && styles.inBox]} />
      </Touchable>
      <DatePicker
        visible={open}
        title={nameOf(field)}
        value={value || (field.isBirthday ? LIKELY_BIRTHDAY : undefined)}
        min={field.min}
        max={field.isBirthday ? today : field.max}
        onCancel={() => setOpen(false)}
        onConfirm={(day) => {
          setOpen(false);
          field.onChangeText?.(day);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  // Takes no room, so that a centred day stays in the middle.
  arrow: { position: 'absolute', right: 0 },
  inBox: { right: 16 },
});
