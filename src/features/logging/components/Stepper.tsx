import { StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';

export interface StepperProps {
  label: string;
  text: string;
  onChangeText: (text: string) => void;
  /** Without it there are no buttons. */
  onStep?: (step: 1 | -1) => void;
  onBlur?: () => void;
  decimal?: boolean;
  large?: boolean;
}

/** A number that is typed, or stepped with the buttons on either side of it. */
export function Stepper({ label, text, onChangeText, onStep, onBlur, decimal, large }: StepperProps) {
  const { ring, handlers } = useFocusRing({ onBlur });
  const button = (step: 1 | -1) =>
    onStep ? (
      <IconButton
        icon={step > 0 ? 'plus' : 'minus'}
        label={strings(step > 0 ? 'kit.increase' : 'kit.decrease', { name: label })}
        size={large ? 26 : 18}
        color={brand.colors.primary}
        hitSlop={8}
        onPress={() => onStep(step)}
        style={[styles.button, large && styles.largeButton]}
      />
    ) : null;

  return (
    <View style={styles.row}>
      {button(-1)}
      <TextInput
        {...handlers}
        label={label}
        value={text}
        onChangeText={onChangeText}
        inputMode={decimal ? 'decimal' : 'numeric'}
        returnKeyType="done"
        selectTextOnFocus
        maxFontSizeMultiplier={1.2}
        doneBar
        style={[styles.input, large && styles.largeInput, large && text.length > 4 && styles.long, ring]}
      />
      {button(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  button: {
    ...brand.styles.shadow,
    width: 38,
    height: 38,
    borderRadius: 28,
    backgroundColor: brand.colors.container_background,
  },
  largeButton: { width: 56, height: 56 },
  input: { ...brand.fonts.h5, width: 40, height: 44, borderRadius: 10, textAlign: 'center' },
  largeInput: { flex: 1, height: 56, marginHorizontal: 6, fontSize: 38 },
  long: { fontSize: 30 },
});
