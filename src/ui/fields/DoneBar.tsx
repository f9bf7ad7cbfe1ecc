import { InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '../buttons/TextButton';

/** What else the bar offers, at its left. */
export interface DoneBarAction {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

interface Props {
  id: string;
  action?: DoneBarAction;
}

/**
 * The "Done" bar above the iOS keyboard. A bar attaches once, to the first input in the window that names its id,
 * so each input needs one of its own.
 */
export function DoneBar({ id, action }: Props) {
  const look = { color: brand.colors.primary, showArrow: false, style: styles.button };
  return (
    <InputAccessoryView nativeID={id} backgroundColor="#d0d4da">
      <View style={styles.bar}>
        <TextButton text={strings('done')} onPress={Keyboard.dismiss} {...look} />
        {action ? <TextButton {...action} {...look} /> : null}
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  // "Done" stands at the right, with or without another.
  bar: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  button: { minHeight: 44, paddingHorizontal: 20 },
});
