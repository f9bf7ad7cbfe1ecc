import { InputAccessoryView, Keyboard, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '../buttons/TextButton';

/**
 * The "Done" bar above the iOS keyboard. A bar attaches once, to the first input in the window that names its id,
 * so each input needs one of its own.
 */
export function DoneBar({ id }: { id: string }) {
  return (
    <InputAccessoryView nativeID={id} backgroundColor="#d0d4da">
      <TextButton
        text={strings('done')}
        color={brand.colors.primary}
        showArrow={false}
        style={styles.done}
        textStyle={styles.text}
        onPress={Keyboard.dismiss}
      />
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  done: { minHeight: 44, alignSelf: 'flex-end', paddingHorizontal: 20 },
  text: { fontSize: 15 },
});
