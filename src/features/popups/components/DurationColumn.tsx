import { StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextInput } from '@/ui/fields/TextInput';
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
  const stepButton = (way: 'plus' | 'minus') => (
    <IconButton
      icon={way}
      label={strings(way === 'plus' ? 'kit.increase' : 'kit.decrease', { name })}
      size={20}
      hitSlop={8}
      style={styles.step}
      onPress={() => onChange(steps[way](value))}
    />
  );

  return (
    <View style={styles.column}>
      <View style={styles.pill}>
        {stepButton('plus')}
        <TextInput
          label={name}
          value={steps.show(value)}
          inputMode="numeric"
          returnKeyType="done"
          selectTextOnFocus
          maxFontSizeMultiplier={1.3}
          style={styles.input}
          onChangeText={(typed) => onChange(steps.read(typed))}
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
  step: { width: 36, height: 36, marginHorizontal: 6, borderRadius: 18, backgroundColor: '#EEEEEEDD' },
  input: { ...brand.fonts.h3, width: 44, height: 48, textAlign: 'center' },
  unit: { minWidth: 20 },
});
