/*
 * Shows a height stored in centimetres in the member's unit, and turns each keystroke back into
 * centimetres for the caller. The text as typed is kept beside the value it gave, and shows for as
 * long as the caller still holds that value.
 */
import { useState } from 'react';
import { getMeasurementUnitName } from '@/i18n/unitTexts';
import { parseDecimal, roundTo } from '@/lib/numbers';
import { getMeasurementInCm, getMeasurementInLocalUnit } from '@/lib/units';
import { useAppSelector } from '@/store/hooks';
import { FormInput } from '@/ui/fields/FormInput';
import type { TextFieldProps } from '@/ui/fields/form/types';

type Props = TextFieldProps & { placeholder: string; onChangeText: (cm: string) => void };

/** A "1,80" is meant as metres. */
const TALLEST_METRES = 3;

/** Asks for the member's height in their unit. `value` and what it reports are in centimetres. */
export function HeightField({ value, onChangeText, placeholder, ...field }: Props) {
  const unit = useAppSelector((state) => state.home.user.preferences.unit_measures);
  const unitName = getMeasurementUnitName(unit);
  // "70." is 177.8 cm, from which its point could not be told.
  const [typed, setTyped] = useState<{ text: string; cm: string }>();

  const shown = () => {
    const cm = String(value ?? '');
    if (typed?.cm === cm) return typed.text;
    const known = parseDecimal(cm);
    // A stored 0 stands for no height, so the placeholder shows.
    if (known === 0) return '';
    return unit === 'inch' && known ? String(getMeasurementInLocalUnit(known, unit)) : cm;
  };
  const change = (text: string) => {
    const number = parseDecimal(text);
    const inCm = (value: number) => {
      if (unit === 'inch') return getMeasurementInCm(value, unit);
      // In centimetres, 1.8 becomes 180, while 3 and above stay as they are.
      return value < TALLEST_METRES ? value * 100 : value;
    };
    // 70.5 inches are 179.07 cm, reported as "179.1". Text without a number, or a zero, goes out
    // as typed with a point for its first comma, so clearing the field reports the empty text.
    const cm = number ? String(roundTo(inCm(number), 1)) : text.replace(',', '.');
    setTyped({ text, cm });
    onChangeText(cm);
  };

  return (
    <FormInput
      {...field}
      value={shown()}
      onChangeText={change}
      onBlur={() => {
        // From here the stored value shows: "1,80" turns into "180".
        setTyped(undefined);
        field.onBlur?.();
      }}
      placeholder={placeholder.replace('cm', unitName)}
      unit={unitName}
      keyboardType="decimal-pad"
      doneBar
    />
  );
}
