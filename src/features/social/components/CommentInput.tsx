import { useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { TextInput } from '@/ui/fields/TextInput';
import { Text } from '@/ui/text/Text';
import { CommentBar, commentBox } from './CommentBar';

interface Props {
  startComment?: string;
  /** Called at every change of the text. */
  inputCB: (text: string) => void;
  sendTextCB: (text: string) => void;
  /** Called after every press of the send button, also with nothing to send. */
  onHide: () => void;
}

/** The field for a comment, which takes the focus at once. Draw it through `KeyboardWrapper`. */
export function CommentInput({ startComment = '', inputCB, sendTextCB, onHide }: Props) {
  const [text, setText] = useState(startComment);
  const hasText = text.trim() !== '';

  function change(typed: string) {
    setText(typed);
    inputCB(typed);
  }

  function send() {
    sendTextCB(text);
    onHide();
  }

  return (
    <CommentBar>
      <View style={commentBox}>
        <TextInput
          label={strings('action_comments')}
          placeholder={strings('boost_placeholder')}
          value={text}
          onChangeText={change}
          autoFocus
          multiline
          // A browser's field does not grow by itself, and starts two lines high.
          numberOfLines={Platform.OS === 'web' ? (text.length > 28 || text.includes('\n') ? 3 : 1) : undefined}
          style={styles.field}
        />
        {/* With nothing to send the button is off, and a tap on it only closes the input. */}
        <Pressable accessible={false} tabIndex={-1} onPress={onHide} style={styles.corner}>
          <Touchable
            label={strings('start.send_button')}
            disabled={!hasText}
            onPress={send}
            style={[styles.send, !hasText && styles.idle]}
          >
            <Text variant="h7" color={brand.colors.primary} style={styles.label}>
              {strings('start.send_button')}
            </Text>
          </Touchable>
        </Pressable>
      </View>
    </CommentBar>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, maxHeight: 60, marginVertical: 6, fontSize: 14 },
  corner: { alignSelf: 'stretch' },
  send: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 14 },
  label: { textTransform: brand.buttonCase },
  idle: { opacity: 0.6, pointerEvents: 'none' },
});
