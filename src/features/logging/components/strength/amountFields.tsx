/*
 * Provides the large number fields for repetitions, weight, minutes and seconds, which share one
 * card around a Stepper. The fields hold no value of their own: the parent passes it in and gets
 * the new one through onChange. Weight is the special case, as it is converted on the way in and
 * again on the way out.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getWeightUnitName } from '@/i18n/unitTexts';
import { twoDigits } from '@/lib/days';
import { getWeightInKg, getWeightInLocalUnit } from '@/lib/units';
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';
import { Stepper } from '@/ui/fields/Stepper';
import { readNumber, stepWhole } from '../../typed';

/**
 * Counted in characters, with the decimal sign: 1234.5 has 6 and passes this limit, 1234.56 has 7
 * and does not.
 */
const LONGEST_WEIGHT = 6;

interface Props {
  value: number;
  onChange: (value: number) => void;
}

/**
 * The look comes after the spread, so a caller cannot replace it.
 */
function Amount(stepper: ComponentProps<typeof Stepper>) {
  return (
    <View style={styles.card}>
      <Stepper {...stepper} look="large" />
    </View>
  );
}

export function RepsField(field: Props) {
  return <Amount {...field} label={strings('log_activity.reps')} unit={strings('workout.reps')} />;
}

/** Holds kilograms, and is shown, typed and stepped in the member's own unit. */
export function WeightField({ value, onChange }: Props) {
  const unit = useAppSelector(selectPreferences).unit_weight;
  const weight = getWeightInLocalUnit(value, unit);
  const read = (text: string) => {
    const number = text.length > LONGEST_WEIGHT ? null : readNumber(text);
    // The typed text travels with the kilograms, because converting them back could give a
    // differently rounded number than the one being typed.
    return number === null ? null : { text, value: getWeightInKg(number, unit) };
  };

  // A step is taken on the shown number and converted afterwards. From 22.5 it goes up to 23 or
  // down to 22 in the member's unit, whatever that is in kilograms.
  return (
    <Amount
      label={`${strings('home.weight')}, ${getWeightUnitName(unit)}`}
      unit={getWeightUnitName(unit)}
      value={value}
      text={String(weight)}
      read={read}
      onChange={onChange}
      onStep={(step) => onChange(getWeightInKg(stepWhole(weight, step), unit))}
    />
  );
}

export function MinutesField(field: Props) {
  return (
    <Amount
      {...field}
      label={strings('minutes')}
      unit={strings('minutes_shorter')}
      text={twoDigits(field.value)}
      max={999}
    />
  );
}

export function SecondsField(field: Props) {
  return (
    <Amount
      {...field}
      label={strings('kit.seconds')}
      unit={strings('seconds_shorter')}
      text={twoDigits(field.value)}
      max={60}
      buttons={false}
    />
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.field, paddingHorizontal: 14, paddingTop: 10, paddingBottom: 12 },
});
