/*
 * Draws a number field with an optional button on either side. It handles the number as text and
 * neither parses nor limits it: typing goes out through `onChangeText`, a press through `onStep`
 * as 1 or -1, and the owner supplies the new `text`.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { StepButton } from '@/ui/buttons/StepButton';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { Text } from '@/ui/text/Text';

export interface StepperProps {
  label: string;
  text: string;
  onChangeText: (text: string) => void;
  /** Without it there are no buttons. */
  onStep?: (step: 1 | -1) => void;
  onBlur?: () => void;
  /**
   * Chooses the keyboard only; what is typed is not checked here.
   */
  decimal?: boolean;
  large?: boolean;
  /** Written under the number. */
  unit?: string;
}

/** A number that is typed, or stepped with the buttons on either side of it. */
export function Stepper({ label, text, onChangeText, onStep, onBlur, decimal, large, unit }: StepperProps) {
  // `onBlur` goes by way of the focus ring, whose handlers are the ones spread on the input.
  const { ring, handlers } = useFocusRing({ onBlur });
  const button = (step: 1 | -1) =>
    onStep ? (
      <StepButton name={label} step={step} onStep={onStep} size={large ? 56 : 38} discStyle={styles.disc} />
    ) : null;

  // Later styles win, so a large number of more than four characters shrinks from 38 to 30. The
  // decimal sign counts too: "1250" keeps the full size, while "12.75" has five characters and
  // shrinks.
  return (
    <View style={styles.row}>
      {button(-1)}
      <View style={large && styles.largeNumber}>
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
        {unit ? (
          <Text aria-hidden variant="subTitle" align="center" color={brand.colors.light_text}>
            {unit}
          </Text>
        ) : null}
      </View>
      {button(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  disc: { ...brand.styles.shadow, backgroundColor: brand.colors.container_background },
  largeNumber: { flex: 1, marginHorizontal: 6 },
  input: { ...brand.fonts.h5, width: 40, height: 44, borderRadius: 10, textAlign: 'center' },
  largeInput: { width: '100%', height: 52, fontSize: 38 },
  long: { fontSize: 30 },
});
