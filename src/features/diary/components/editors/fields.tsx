/*
 * Supplies rows for an entry editor: a number, a day and a comment, all controlled by the value
 * and onChange they are given. Row lays out icon, label and control for the first two, and
 * fieldBox gives the controls one look. The one state declared here is whether the date picker is
 * open; a confirmed day goes straight to the caller.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { dateText } from '@/i18n/dates';
import type { Day } from '@/lib/days';
import { Touchable } from '@/ui/buttons/Touchable';
import { CommentBox } from '@/ui/fields/CommentBox';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { Picture } from '@/ui/Picture';
import { DatePicker } from '@/ui/sheets/DatePicker';
import { Text } from '@/ui/text/Text';
import { filterNumberText } from '../../numberText';

/**
 * The contract shared by the rows: the caller keeps the value and must pass the new one back in
 * for it to show.
 */
interface Field<Value> {
  value: Value;
  onChange: (value: Value) => void;
}

/**
 * The label stretches, which pushes the control to the end of the row.
 */
function Row({ icon, label, children }: { icon: ImageName; label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Picture name={icon} size={20} color={brand.colors.primary} />
      <Text variant="subTitle" size={15} style={styles.label}>
        {label}
      </Text>
      {children}
    </View>
  );
}

/**
 * Typed text passes through filterNumberText whichever pad is chosen, so the pad affects the
 * keyboard and not the filtering.
 */
export function NumberRow(
  props: Field<string> & { icon: ImageName; label: string; pad: 'number-pad' | 'decimal-pad' },
) {
  const { ring, handlers } = useFocusRing({});
  return (
    <Row icon={props.icon} label={props.label}>
      <TextInput
        {...handlers}
        label={props.label}
        value={props.value}
        onChangeText={(text) => props.onChange(filterNumberText(text))}
        keyboardType={props.pad}
        doneBar
        autoFocus
        selectTextOnFocus
        style={[fieldBox, styles.number, ring]}
      />
    </Row>
  );
}

export function DateRow({
  label,
  value,
  sundayFirst,
  onChange,
}: Field<Day> & { label: string; sundayFirst?: boolean }) {
  // Cancelling resets this flag and leaves the day as it was.
  const [picking, setPicking] = useState(false);
  const text = dateText(value, 'D MMM YYYY');
  return (
    <>
      <Touchable label={`${label}, ${text}`} onPress={() => setPicking(true)}>
        <Row icon="calendar" label={label}>
          <View style={[fieldBox, styles.day]}>
            <Text variant="subTitle">{text}</Text>
          </View>
        </Row>
      </Touchable>
      <DatePicker
        visible={picking}
        value={value}
        sundayFirst={sundayFirst}
        onCancel={() => setPicking(false)}
        onConfirm={(day) => {
          setPicking(false);
          onChange(day);
        }}
      />
    </>
  );
}

export const CommentRow = (field: Field<string>) => <CommentBox {...field} returnCloses style={fieldBox} />;

/**
 * Read inside the components above when they render, so it may be declared after them.
 */
export const fieldBox = { ...brand.styles.field, minHeight: 46 };

/**
 * Exact width of the number field but a minimum for the day, whose text can be longer.
 */
const VALUE_WIDTH = 128;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flex: 1 },
  number: { ...brand.fonts.h3, width: VALUE_WIDTH, textAlign: 'center' },
  day: { minWidth: VALUE_WIDTH, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
});
