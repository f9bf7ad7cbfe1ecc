/*
 * Sets a text input and a send button in one framed box. The component holds no text: the parent
 * passes it in, takes each change and decides what sending means.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';

interface Props {
  placeholder: string;
  text: string;
  /**
   * Disables the button only. The member can go on typing while a comment is on its way.
   */
  sending: boolean;
  onChangeText: (text: string) => void;
  /**
   * Is called for an empty text too, since that only changes the button's colours. The parent has
   * to handle it.
   */
  onSend: () => void;
}

/** One line for a comment, with its button. */
export function CommentField({ placeholder, text, sending, onChangeText, onSend }: Props) {
  // The handlers go to the input, which gets the focus, and the ring to the box around it, so that
  // the frame encloses the button as well.
  const { ring, handlers } = useFocusRing({});
  return (
    <View style={[styles.box, ring]}>
      <TextInput
        {...handlers}
        label={strings('notations.comment')}
        placeholder={placeholder}
        value={text}
        onChangeText={onChangeText}
        returnKeyType="done"
        style={styles.field}
      />
      <GradientButton
        text={strings('send')}
        colorPreset={text ? 'primary' : 'primary_text'}
        maxWidth={0}
        disabled={sending}
        onPress={onSend}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...brand.styles.field,
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingRight: 6,
    paddingLeft: 12,
  },
  field: { flex: 1, minHeight: 44, fontSize: 14 },
});
