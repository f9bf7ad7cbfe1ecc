/*
 * Picks, by the kind of entry, the single figure shown in a detail header and writes it, for
 * nearly all kinds, into a dark pill. The member's units decide how weight is worded, and injuries
 * count days relative to the selected date. Kinds without such a figure render nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InjuryData, NotationRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { formatNotationDuration } from '@/i18n/times';
import { amountText, countText, weightText } from '@/i18n/unitTexts';
import { type Day, daysBetween } from '@/lib/days';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { isOpenTask } from '../../isOpenTask';
import { moodFace } from '../../moodFace';

const { white } = brand.colors;

/**
 * Empty text drops the whole pill, icon included, so callers can pass a formatter's result
 * unchecked.
 */
function Pill({ text, size = 20, children }: { text: string; size?: number; children?: ReactNode }) {
  if (!text) return null;
  return (
    <View style={styles.pill}>
      {children}
      <Text variant="largeButton" size={size} color={white}>
        {text}
      </Text>
    </View>
  );
}

function injuryText({ start_date, days }: InjuryData, selectedDate?: Day): string {
  // The first day counts as 1, hence the added one: two days after the start of a five-day injury
  // is day 3 of 5. Without a selected date the 0 fails the range check, and the total is worded
  // instead.
  const day = selectedDate ? daysBetween(start_date, selectedDate) + 1 : 0;
  // An edit may have moved the period away from the day that it was opened from.
  return day >= 1 && day <= days
    ? strings('workout.day_x_of_y', { day, total: days })
    : countText('coaching.x_days', days);
}

/** The one figure that sums an entry up. */
export function HeaderValue({ entry: { type, data }, selectedDate }: { entry: NotationRecord; selectedDate?: Day }) {
  // Called before the switch because hooks must run on every render, whatever the kind.
  const units = useUnits();
  switch (type) {
    case 'workout':
    case 'torvaneapp_notation':
      // A missing or zero duration leaves the pill out.
      return data.duration ? (
        <Pill size={16} text={formatNotationDuration(data.duration, data.duration_unit)}>
          <Picture name="tiny_clock" size={15} color={white} />
        </Pill>
      ) : null;
    case 'injury':
      return <Pill text={injuryText(data, selectedDate)} />;
    case 'feeling':
      // A feeling's own wording wins over its number, while the face is taken from the number
      // either way.
      return (
        <Pill size={16} text={data.feeling ?? amountText(data.value)}>
          <Picture name={moodFace(data.value)} size={22} />
        </Pill>
      );
    case 'weight':
      return <Pill text={weightText(data.value, units.weight)} />;
    case 'steps':
      return <Pill text={amountText(data.value)} />;
    case 'task':
      // Missed tasks count as open too and read as planned. The check mark needs the exact status
      // performed.
      return (
        <Pill size={16} text={strings(isOpenTask(data.status) ? 'notations.planned' : 'notations.completed')}>
          {data.status === 'performed' ? (
            <View style={styles.disc}>
              <Picture name="checkmark" size={13} color="#0cb612" />
            </View>
          ) : null}
        </Pill>
      );
    case 'test':
      return <Text onPicture>{strings('notations.test_results')}</Text>;
    case 'padelrank':
      return <Pill text={String(data.rank)} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 16,
    borderRadius: brand.pillRadius,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  disc: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: white,
  },
});
