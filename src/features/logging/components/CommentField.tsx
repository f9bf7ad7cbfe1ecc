/*
 * Draws a multi-line comment field whose text belongs to the owner: each change goes out through
 * `onChange` and has to come back as `value`.
 */
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { ACCESSORY_ID } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { fieldLook } from './fieldLook';

export function CommentField({ value, onChange }: { value: string | undefined; onChange: (text: string) => void }) {
  const { ring, handlers } = useFocusRing({});
  const hint = strings('home.comment_placeholder');
  // The hint is also the label, because a placeholder disappears once something is typed. An
  // undefined comment becomes an empty string.
  return (
    <TextInput
      {...handlers}
      label={hint}
      placeholder={hint}
      value={value ?? ''}
      onChangeText={onChange}
      multiline
      inputAccessoryViewID={ACCESSORY_ID}
      style={[fieldLook.comment, styles.field, ring]}
    />
  );
}

const styles = StyleSheet.create({
  field: { height: 100, paddingHorizontal: 14, paddingVertical: 12, fontSize: 15, textAlignVertical: 'top' },
});
