/*
 * Draws a search field as a pill with a magnifier and, while there is text, a cross that clears
 * it. The owner holds `text` and hears of typing and clearing alike through `onChangeText`. Focus
 * and blur go through `useFocusRing`, which also takes the owner's callbacks for them.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { device } from '@/platform/device';
import { IconButton } from '../buttons/IconButton';
import { Icon } from '../images/Icon';
import { TextInput } from './TextInput';
import { useFocusRing } from './useFocusRing';

interface Props {
  text: string;
  /**
   * Also the field's label, so it has to make sense without the text beside it.
   */
  placeholder: string;
  /**
   * Gets the text alone; any further argument from the input is dropped.
   */
  onChangeText: (text: string) => void;
  /** The cross was pressed. */
  onClear?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SearchField({ text, placeholder, onChangeText, onClear, onFocus, onBlur, autoFocus, style }: Props) {
  // The handlers sit on the input but the ring is drawn on the pill around it, where the owner's
  // `style` comes later and can override it.
  const { ring, handlers } = useFocusRing({ onFocus, onBlur });
  return (
    <View style={[styles.pill, ring, style]}>
      <Icon icon="search" size={18} color={brand.colors.light_text} style={styles.magnifier} />
      <TextInput
        {...handlers}
        label={placeholder}
        value={text}
        placeholder={placeholder}
        onChangeText={(typed) => onChangeText(typed)}
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="done"
        style={styles.input}
      />
      {text ? (
        <IconButton
          label={strings('kit.clear_search')}
          icon="cross"
          size={18}
          color={brand.colors.light_text}
          onPress={() => {
            // Clearing counts as a change, so an owner without `onClear` still gets the empty
            // text. Text deleted by hand calls `onChangeText` but not `onClear`.
            onChangeText('');
            onClear?.();
          }}
          style={styles.clear}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...brand.styles.field,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: device.os === 'ios' ? 10 : 5,
  },
  magnifier: { marginHorizontal: 7 },
  input: { flex: 1, height: '100%', fontSize: 14 },
  clear: { width: 32, height: 40 },
});
