/*
 * Lets the member edit both ends of a period on a calendar inside a bottom sheet. The parent
 * decides which end is being edited, and through it whether the sheet is open. Chosen days gather
 * in a pending copy, which reaches the parent only by the done button. A second picker can open
 * over the sheet from the calendar's title, and both ways of picking end in the same function.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PeriodRange } from '@/api/statistics/records';
import { FullCalendar } from '@/features/calendar/components/log/FullCalendar';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { DatePicker } from '@/ui/sheets/DatePicker';
import { SwipedScrollView } from '@/ui/sheets/SwipeDown';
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
  // Kept out here and not in `Choice`, because the sheet itself must know when the picker is open
  // to stop being pulled.
  const [isPicking, setIsPicking] = useState(false);
  return (
    <BottomSheet
      visible={props.edited !== null}
      // The touches on the other sheet over it reach this one too.
      canBePulled={!isPicking}
      title={strings('statistics.choose_date')}
      onClose={() => props.onEdit(null)}
    >
      <Choice {...props} {...{ isPicking, setIsPicking }} />
    </BottomSheet>
  );
}

interface ChoiceProps extends Props {
  isPicking: boolean;
  setIsPicking: (isPicking: boolean) => void;
}

function Choice({ range, edited, onEdit, onConfirm, isPicking, setIsPicking }: ChoiceProps) {
  // The range is only the starting value. Later changes of the prop do not reach a `Choice` that
  // is already mounted.
  const [pending, setPending] = useState(range);
  // With no end being edited, the calendar and the picker still need a day to show, and take the
  // first one.
  const end = edited ?? 'fromDate';
  // Replaces just the edited end and keeps the other. It also closes the picker, which does no
  // harm when the day came from the calendar.
  const choose = (day: string) => {
    setPending({ ...pending, [end]: day });
    setIsPicking(false);
  };
  // Without an edited end a press does nothing. Otherwise the pending range goes out first and
  // null then closes the sheet; cancelling only does the latter.
  const confirm = () => {
    if (!edited) return;
    onConfirm(pending);
    onEdit(null);
  };

  return (
    <>
      <SwipedScrollView>
        <CustomRange range={pending} edited={edited} onEdit={onEdit} />
        <FullCalendar
          selectedDate={pending[end]}
          onDateSelected={choose}
          onTitle={() => setIsPicking(true)}
          hideTodayButton
        />
      </SwipedScrollView>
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
