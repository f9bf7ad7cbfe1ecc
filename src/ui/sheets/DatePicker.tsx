/*
 * Asks for a day in one of two ways: where the platform's chooser is itself a dialog, its answer
 * goes straight to the owner; elsewhere the chooser sits in a bottom sheet, and the day is held
 * until it is confirmed.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { brand } from '@/config/style';
import { currentLocale, strings } from '@/i18n/strings';
import { type Day, today } from '@/lib/days';
import { DateChooser, dateChooserIsDialog } from '@/platform/DateChooser';
import { BottomSheet } from './BottomSheet';
import { SheetActions } from './SheetActions';

interface Props {
  visible: boolean;
  /** The day it opens at; today when empty. */
  value?: Day | null;
  min?: Day;
  max?: Day;
  title?: string;
  sundayFirst?: boolean;
  /** The owner clears `visible` in both. */
  onConfirm: (day: Day) => void;
  onCancel: () => void;
}

/** Asks for a local calendar day. */
export function DatePicker(props: Props) {
  // A dialog is mounted just while visible, so each opening works out its starting day anew, as
  // the sheet does by remounting its contents.
  if (dateChooserIsDialog) return props.visible ? <Choice {...props} /> : null;
  return (
    <BottomSheet visible={props.visible} title={props.title ?? strings('shop.select_date')} onClose={props.onCancel}>
      <Choice {...props} />
    </BottomSheet>
  );
}

function startDay({ value, min, max }: Props): Day {
  // Keeps the date part of a longer value, so "2024-05-07T10:00" gives "2024-05-07". An empty
  // value, or one like "0000-00-00", falls back to today.
  const day = /^[1-9]\d{3}-\d\d-\d\d/.exec(value ?? '')?.[0] ?? today();
  // Days of this form sort as text in calendar order: with a min of "2024-03-10", "2024-03-09"
  // becomes the min.
  if (min && day < min) return min;
  return max && day > max ? max : day;
}

function Choice(props: Props) {
  const { visible, min, max, onConfirm, onCancel } = props;
  // Read once per mount, so a new value does not move the choice while the picker is open.
  const [day, setDay] = useState(() => startDay(props));
  const chooser = {
    value: day,
    min,
    max,
    sundayFirst: props.sundayFirst,
    locale: currentLocale(),
    look: { accent: brand.colors.primary, text: brand.colors.text.dark, fontFamily: brand.fonts.subTitle.fontFamily },
    labels: { field: strings('date'), previous: strings('kit.previous'), next: strings('next') },
  };
  if (dateChooserIsDialog) return <DateChooser {...chooser} onChange={onConfirm} onDismiss={onCancel} />;
  return (
    <>
      <ScrollView bounces={false}>
        <DateChooser {...chooser} onChange={setDay} />
      </ScrollView>
      <SheetActions onSelect={() => visible && onConfirm(day)} onCancel={onCancel} />
    </>
  );
}
