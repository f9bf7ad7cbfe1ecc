/*
 * Edits one body measure as a number with a unit and a comment below it. The row keeps no text of
 * its own: each keystroke goes up through onChange as a whole new field, and comes back as a prop
 * to be shown. Typed numbers pass through keepMeasure first, while comments are passed on as
 * typed.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getMeasurementUnitName } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { Text } from '@/ui/text/Text';
import { keepMeasure, type MeasureField } from '../measureFields';

interface Props {
  name: string;
  unit?: string;
  /**
   * Left out until something has been entered; the row then shows two empty texts.
   */
  field?: MeasureField;
  /**
   * Gets both parts at once, the edited one and the other as it was, so the caller can replace its
   * field without merging.
   */
  onChange: (field: MeasureField) => void;
}

/** One measure of the body: its length, and what the member has to say of it. */
export function MeasureRow({ name, unit, field = { text: '', comment: '' }, onChange }: Props) {
  // Number and comment each have a ring of their own, so that only the input in use is marked.
  const { ring, handlers } = useFocusRing({});
  const comment = useFocusRing({});
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text role="heading" variant="subTitle" style={styles.name}>
          {name}
        </Text>
        <TextInput
          {...handlers}
          label={name}
          value={field.text}
          onChangeText={(typed) => onChange({ ...field, text: keepMeasure(typed) })}
          keyboardType="decimal-pad"
          returnKeyType="done"
          doneBar
          selectTextOnFocus
          style={[styles.number, ring]}
        />
        <Text color={brand.colors.light_text} style={styles.unit}>
          {getMeasurementUnitName(unit)}
        </Text>
      </View>
      <TextInput
        {...comment.handlers}
        label={joinTexts([name, strings('notations.comment')])}
        placeholder={strings('home.comment_placeholder')}
        value={field.comment}
        onChangeText={(text) => onChange({ ...field, comment: text })}
        returnKeyType="done"
        style={[styles.comment, comment.ring]}
      />
    </View>
  );
}

/**
 * The shared field style is spread first, so that the paddings here win. The comment's margin of
 * -8 and padding of 8 cancel out: its text lines up with the name, and its ring still has room
 * around it.
 */
const styles = StyleSheet.create({
  box: { ...brand.styles.field, gap: 4, paddingLeft: 16, paddingRight: 12, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  number: {
    ...brand.fonts.h5,
    width: 96,
    height: 40,
    borderRadius: 10,
    textAlign: 'center',
    backgroundColor: brand.colors.container_background,
  },
  unit: { minWidth: 20 },
  comment: { height: 36, marginLeft: -8, paddingHorizontal: 8, borderRadius: 8, fontSize: 14 },
});
