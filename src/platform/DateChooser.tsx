import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { type Day, dayToDate, toDay } from '@/lib/days';

export interface DateChooserProps {
  value: Day;
  min?: Day;
  max?: Day;
  /** Starts the weeks on Sunday. On iOS only the member's own settings decide. */
  sundayFirst?: boolean;
  onChange: (day: Day) => void;
  /** Only the system's own dialog can be dismissed. */
  onDismiss?: () => void;
  locale: string;
  look: { accent: string; text: string; fontFamily: string };
  labels: { field: string; previous: string; next: string };
}

/** True where the chooser is a dialog of the system, with its own buttons, and not a calendar to put in a sheet. */
export const dateChooserIsDialog: boolean = Platform.OS === 'android';

const nativeProps = ({ value, min, max, onChange }: DateChooserProps) => ({
  mode: 'date' as const,
  value: dayToDate(value),
  minimumDate: min ? dayToDate(min) : undefined,
  maximumDate: max ? dayToDate(max) : undefined,
  onValueChange: (_: unknown, date: Date) => onChange(toDay(date)),
});

/** Opened once by hand: as a component the dialog would jump back to `value` at every drawing. */
function SystemDialog(props: DateChooserProps) {
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...nativeProps(props),
      firstDayOfWeek: props.sundayFirst ? 0 : undefined,
      onDismiss: props.onDismiss,
    }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, []);
  return null;
}

export function DateChooser(props: DateChooserProps) {
  if (dateChooserIsDialog) return <SystemDialog {...props} />;
  return (
    <DateTimePicker
      {...nativeProps(props)}
      display="inline"
      themeVariant="light"
      locale={props.locale}
      accentColor={props.look.accent}
      style={styles.calendar}
    />
  );
}

const styles = StyleSheet.create({ calendar: { alignSelf: 'center' } });
