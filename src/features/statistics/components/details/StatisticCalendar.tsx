import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PeriodRange } from '@/api/statistics/records';
import { FullCalendar } from '@/features/calendar/components/log/FullCalendar';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { DatePicker } from '@/ui/sheets/DatePicker';
import { CustomRange, type RangeEnd } from './CustomRange';

interface Props {
  range: PeriodRange;
  /** The end that a chosen day replaces. Null closes the sheet. */
  edited: RangeEnd | null;
  onEdit: (end: RangeEnd | null) => void;
  onConfirm: (range: PeriodRange) => void;
}

/** Asks for the two ends of a period. Nothing counts until it is confirmed. */
export function StatisticCalendar(props: Props) {
  return (
    <BottomSheet
      visible={props.edited !== null}
      title={strings('statistics.choose_date')}
      onClose={() => props.onEdit(null)}
    >
      <Choice {...props} />
    </BottomSheet>
  );
}

function Choice({ range, edited, onEdit, onConfirm }: Props) {
  const [pending, setPending] = useState(range);
  const [isPicking, setIsPicking] = useState(false);
  const end = edited ?? 'fromDate';
  const choose = (day: string) => {
    setPending({ ...pending, [end]: day });
    setIsPicking(false);
  };
  const confirm = () => {
    if (!edited) return;
    onConfirm(pending);
    onEdit(null);
  };

  return (
    <>
      <ScrollView bounces={false}>
        <CustomRange range={pending} edited={edited} onEdit={onEdit} />
        <FullCalendar
          selectedDate={pending[end]}
          onDateSelected={choose}
          onTitle={() => setIsPicking(true)}
          hideTodayButton
        />
      </ScrollView>
      <View style={styles.buttons}>
        <GradientButton
          text={strings('cancel')}
          size="large_flex"
          colorPreset="light_with_border"
          onPress={() => onEdit(null)}
        />
        <GradientButton text={strings('done')} size="large_flex" colorPreset="primary" onPress={confirm} />
      </View>
      <DatePicker
        title={strings('statistics.choose_date')}
        visible={isPicking}
        value={pending[end]}
        onConfirm={choose}
        onCancel={() => setIsPicking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 12, padding: 16 } });
