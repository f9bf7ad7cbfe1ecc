import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getWeightUnitName } from '@/i18n/unitTexts';
import { twoDigits } from '@/lib/days';
import { getWeightInKg, getWeightInLocalUnit } from '@/lib/units';
import { selectPreferences } from '@/store/home/user/selectors';
import { useAppSelector } from '@/store/hooks';
import { Text } from '@/ui/text/Text';
import { readNumber, readWhole, stepWhole } from '../../typed';
import { fieldLook } from '../fieldLook';
import { Stepper, type StepperProps } from '../Stepper';

const LONGEST_WEIGHT = 6;

interface Props {
  value: number;
  onChange: (value: number) => void;
}

function Amount({ unit, ...stepper }: StepperProps & { unit: string }) {
  return (
    <View style={[fieldLook.row, styles.card]}>
      <Stepper {...stepper} large />
      <Text aria-hidden variant="subTitle" align="center" color={brand.colors.light_text}>
        {unit}
      </Text>
    </View>
  );
}

export function RepsField({ value, onChange }: Props) {
  return (
    <Amount
      label={strings('log_activity.reps')}
      unit={strings('workout.reps')}
      text={String(value)}
      onChangeText={(text) => onChange(readWhole(text))}
      onStep={(step) => onChange(stepWhole(value, step))}
    />
  );
}

/** Holds kilograms, and is shown, typed and stepped in the member's own unit. */
export function WeightField({ value, onChange }: Props) {
  const unit = useAppSelector(selectPreferences).unit_weight;
  // Redrawn from the number, "12.0" would lose its end before the "5" of 12.05 was typed.
  const [typed, setTyped] = useState<{ text: string; kg: number }>();
  const shown = getWeightInLocalUnit(value, unit);

  const type = (text: string) => {
    const number = text.length > LONGEST_WEIGHT ? null : readNumber(text);
    if (number === null) return;
    const kg = getWeightInKg(number, unit);
    setTyped({ text, kg });
    onChange(kg);
  };

  return (
    <Amount
      label={`${strings('home.weight')}, ${getWeightUnitName(unit)}`}
      unit={getWeightUnitName(unit)}
      decimal
      text={typed?.kg === value ? typed.text : String(shown)}
      onChangeText={type}
      onBlur={() => setTyped(undefined)}
      onStep={(step) => onChange(getWeightInKg(stepWhole(shown, step), unit))}
    />
  );
}

export function MinutesField({ value, onChange }: Props) {
  return (
    <Amount
      label={strings('minutes')}
      unit={strings('minutes_shorter')}
      text={twoDigits(value)}
      onChangeText={(text) => onChange(readWhole(text, 0, 999))}
      onStep={(step) => onChange(stepWhole(value, step))}
    />
  );
}

export function SecondsField({ value, onChange }: Props) {
  return (
    <Amount
      label={strings('kit.seconds')}
      unit={strings('seconds_shorter')}
      text={twoDigits(value)}
      onChangeText={(text) => onChange(readWhole(text, 0, 60))}
    />
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 14, paddingTop: 14, paddingBottom: 10 } });
