import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { getWeightUnitName } from '@/i18n/unitTexts';
import { twoDigits } from '@/lib/days';
import { getWeightInKg, getWeightInLocalUnit } from '@/lib/units';
import { selectPreferences } from '@/store/home/user/selectors';
import { useAppSelector } from '@/store/hooks';
import { useTypedNumber } from '@/ui/fields/useTypedNumber';
import { readNumber, readWhole, stepWhole } from '../../typed';
import { fieldLook } from '../fieldLook';
import { Stepper, type StepperProps } from '../Stepper';

const LONGEST_WEIGHT = 6;

interface Props {
  value: number;
  onChange: (value: number) => void;
}

function Amount(stepper: StepperProps) {
  return (
    <View style={[fieldLook.row, styles.card]}>
      <Stepper {...stepper} large />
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
  const weight = getWeightInLocalUnit(value, unit);
  const read = (text: string) => {
    const number = text.length > LONGEST_WEIGHT ? null : readNumber(text);
    return number === null ? null : { text, value: getWeightInKg(number, unit) };
  };
  const { shown, onChangeText, settle } = useTypedNumber({ text: String(weight), value, read, onChange });

  return (
    <Amount
      label={`${strings('home.weight')}, ${getWeightUnitName(unit)}`}
      unit={getWeightUnitName(unit)}
      decimal
      text={shown}
      onChangeText={onChangeText}
      onBlur={settle}
      onStep={(step) => onChange(getWeightInKg(stepWhole(weight, step), unit))}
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

const styles = StyleSheet.create({ card: { paddingHorizontal: 14, paddingTop: 10, paddingBottom: 12 } });
