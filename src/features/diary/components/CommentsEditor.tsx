/*
 * Wraps the shared comment box with the look and placeholder used for diary entries, and passes
 * each change to its parent.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { CommentBox } from '@/ui/fields/CommentBox';

interface Props {
  comment?: string | null;
  editable?: boolean;
  onTextUpdate: (text: string) => void;
}

export function CommentsEditor({ comment, editable = true, onTextUpdate }: Props) {
  // Only a read-only empty comment is hidden. An editable one must stay visible, or there would be
  // nowhere to begin writing.
  if (!editable && !comment) return null;
  return (
    <CommentBox
      placeholder={strings('diary.task_comment')}
      value={comment}
      onChange={onTextUpdate}
      editable={editable}
      returnCloses
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: { ...brand.styles.field, flex: 1, height: 80 },
});
