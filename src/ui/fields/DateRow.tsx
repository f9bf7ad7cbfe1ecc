/*
 * Shows a day as a row that opens the date picker when pressed. Only whether the picker is open is
 * kept here; the day itself belongs to the owner.
 */
import { type ComponentProps, useState } from 'react';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { DatePicker } from '../sheets/DatePicker';
import { useToday } from '../useNow';
import { ValueRow } from './ValueRow';

/**
 * A given `title` is spread after the label and so replaces it as the picker's title.
 */
interface Props extends Pick<ComponentProps<typeof DatePicker>, 'value' | 'min' | 'max' | 'title' | 'sundayFirst'> {
  /** "Date" unless given. */
  label?: string;
  onChange: (day: Day) => void;
}

/** A day, chosen in the date picker. It shows today until there is a `value`. */
export function DateRow({ label = strings('date'), onChange, ...picker }: Props) {
  // Only the row falls back to today; the picker gets the owner's `value` unchanged, even when
  // there is none.
  const today = useToday();
  const [picking, setPicking] = useState(false);
  const choose = (day: Day) => {
    setPicking(false);
    onChange(day);
  };
  return (
    <>
      <ValueRow
        icon="calendar"
        label={label}
        value={dateText(picker.value || today, 'D MMM YYYY')}
        onPress={() => setPicking(true)}
      />
      <DatePicker title={label} {...picker} visible={picking} onConfirm={choose} onCancel={() => setPicking(false)} />
    </>
  );
}
