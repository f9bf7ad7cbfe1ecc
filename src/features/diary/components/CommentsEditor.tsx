import { StyleSheet } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';

interface Props {
  comment?: string | null;
  editable?: boolean;
  onTextUpdate: (text: string) => void;
}

export function CommentsEditor({ comment, editable = true, onTextUpdate }: Props) {
  const { ring, handlers } = useFocusRing({});
  if (!editable && !comment) return null;
  return (
    <TextInput
      {...handlers}
      label={strings('notations.comment')}
      placeholder={strings('diary.task_comment')}
      value={comment ?? ''}
      onChangeText={onTextUpdate}
      editable={editable}
      multiline
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      style={[styles.field, ring]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    minHeight: 72,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: brand.colors.border,
    fontSize: 14,
    textAlignVertical: 'top',
    backgroundColor: brand.colors.white,
  },
});
