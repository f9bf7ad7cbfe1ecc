/*
 * Draws one number of a duration as a pill, with plus above the field and minus below it, and its
 * unit alongside. The parent owns the value: typing and stepping both end in `onChange`, and the
 * new number comes back as a prop. The given steps hold the limits, so the same column serves
 * hours as well as minutes and seconds.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { StepButton } from '@/ui/buttons/StepButton';
import { TextInput } from '@/ui/fields/TextInput';
import { useTypedNumber, wholeText } from '@/ui/fields/useTypedNumber';
import { Text } from '@/ui/text/Text';
import type { DurationSteps } from '../durationSteps';

interface Props {
  name: string;
  unit: string;
  steps: DurationSteps;
  value: number;
  onChange: (value: number) => void;
}

export function DurationColumn({ name, unit, steps, value, onChange }: Props) {
  // Limits the typed text before it is reported. With `sixtySteps`, "75" gives the value 60, and
  // `wholeText` gets both the raw text and "60" to settle what the field shows.
  const read = (typed: string) => {
    const whole = steps.read(typed);
    return { value: whole, text: wholeText(typed, steps.show(whole)) };
  };
  const { shown, onChangeText, settle } = useTypedNumber({ value, text: steps.show(value), read, onChange });
  // Steps from the value prop, not from the text in the field. With `sixtySteps`, plus at 59
  // reports 0 and minus at 0 reports 59.
  const stepButton = (way: 'plus' | 'minus') => (
    <StepButton
      name={name}
      step={way === 'plus' ? 1 : -1}
      onStep={() => onChange(steps[way](value))}
      discStyle={styles.step}
    />
  );

  return (
    <View style={styles.column}>
      <View style={styles.pill}>
        {stepButton('plus')}
        <TextInput
          label={name}
          value={shown}
          inputMode="numeric"
          returnKeyType="done"
          selectTextOnFocus
          maxFontSizeMultiplier={1.3}
          style={styles.input}
          onChangeText={onChangeText}
          onBlur={settle}
        />
        {stepButton('minus')}
      </View>
      <Text aria-hidden variant="large_body" color={brand.colors.light_text} style={styles.unit}>
        {unit}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pill: { alignItems: 'center', paddingVertical: 5, borderWidth: 1, borderColor: '#E4E4E4', borderRadius: 24 },
  step: { marginHorizontal: 6 },
  input: { ...brand.fonts.h3, width: 44, height: 48, textAlign: 'center' },
  unit: { minWidth: 20 },
});
