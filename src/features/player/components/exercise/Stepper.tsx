/*
 * Draws a labelled number field with a step button at either side. The number itself belongs to
 * the parent and comes in with its `onChange`, while `useTypedNumber` supplies the text that is
 * shown during typing. Leaving the field and pressing a step button both settle that text.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { roundTo } from '@/lib/numbers';
import { StepButton } from '@/ui/buttons/StepButton';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { type NumberField, useTypedNumber } from '@/ui/fields/useTypedNumber';
import { Text } from '@/ui/text/Text';

interface Props extends NumberField {
  label: string;
  inputMode: 'decimal' | 'numeric';
  onDark?: boolean;
}

/** A number that is never below 0, between a minus and a plus button. */
export function Stepper({ label, inputMode, onDark, ...field }: Props) {
  // The length of the shown text also picks the font size: "100" has three characters and is drawn
  // at 20, "12.5" has four and drops to 16.
  const { shown, onChangeText, settle } = useTypedNumber(field);
  const { ring, handlers } = useFocusRing({ onBlur: settle });
  const onStep = (step: 1 | -1) => {
    settle();
    // A minus press at 0 reports nothing. From 0.5 it would reach -0.5, which the maximum lifts to
    // 0, so a step cannot report a negative number.
    if (step > 0 || field.value > 0) field.onChange(Math.max(0, roundTo(field.value + step, 6)));
  };

  return (
    <View style={styles.box}>
      <Text aria-hidden variant="subTitle" align="center" color={onDark ? brand.colors.white : brand.colors.light_text}>
        {label}
      </Text>
      <View style={[styles.frame, ring]}>
        <StepButton name={label} step={-1} onStep={onStep} style={styles.button} />
        <TextInput
          {...handlers}
          label={label}
          value={shown}
          onChangeText={onChangeText}
          inputMode={inputMode}
          enterKeyHint="done"
          selectTextOnFocus
          maxFontSizeMultiplier={1.2}
          style={[styles.field, { fontSize: shown.length > 3 ? 16 : 20 }]}
        />
        <StepButton name={label} step={1} onStep={onStep} style={styles.button} />
      </View>
    </View>
  );
}

/**
 * Exported so that text beside the frame can take it as its line height and stand level with the
 * number. Half of it, 26, rounds the frame's ends fully.
 */
export const STEPPER_HEIGHT = 52;

const styles = StyleSheet.create({
  box: { flex: 1, gap: 4 },
  frame: {
    height: STEPPER_HEIGHT,
    flexDirection: 'row',
    paddingHorizontal: 4,
    borderRadius: STEPPER_HEIGHT / 2,
    backgroundColor: brand.colors.container_background,
    boxShadow: `inset 0 0 0 1px ${brand.colors.border}`,
  },
  button: { flexGrow: 1, maxWidth: 48 },
  field: { ...brand.fonts.h3, width: 46, flexGrow: 1, flexShrink: 1, textAlign: 'center' },
});
