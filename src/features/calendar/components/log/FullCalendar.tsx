import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { addDays, type Day } from '@/lib/days';
import { capitalize } from '@/lib/text';
import { StripHeader } from '@/ui/calendar/StripHeader';
import { monthAndWeek } from '@/ui/calendar/stripDays';
import { WeekPager } from '@/ui/calendar/WeekPager';
import { useToday } from '@/ui/useNow';
import type { DiaryCounts } from '../../sections';
import { MonthDay } from './MonthDay';
import { MonthPage } from './MonthPage';

const MONTHS_EACH_WAY = 24;

interface Props {
  selectedDate?: Day;
  /** Without it there are no dots. */
  diaryOverview?: DiaryCounts;
  onDateSelected: (day: Day) => void;
  /** Another month has come into view. Gets a day of that month. */
  onMonthSelected?: (day: Day) => void;
  /** Makes a button of the month's name, and adds arrows that turn the months. */
  onTitle?: () => void;
  hideMonth?: boolean;
  heading?: string;
  hideTodayButton?: boolean;
  toggleCalendar?: () => void;
}

const firstOf = (day: Day): Day => `${day.slice(0, 7)}-01`;

const monthsAround = (day: Day): Day[] =>
  Array.from({ length: 2 * MONTHS_EACH_WAY + 1 }, (_, page) =>
    dayjs(firstOf(day))
      .add(page - MONTHS_EACH_WAY, 'month')
      .format('YYYY-MM-DD'),
  );

/** A month to a page, with dots for what each day holds. */
export function FullCalendar(props: Props) {
  const { selectedDate, diaryOverview, onDateSelected, onMonthSelected } = props;
  const today = useToday();
  const selected = selectedDate ?? today;
  const months = monthsAround(selected);

  // Each new selection starts over on its own month, which is always the middle page.
  const opening = { selected, page: MONTHS_EACH_WAY, animated: false };
  const [target, setTarget] = useState(opening);
  if (target.selected !== selected) setTarget(opening);

  const turnTo = (page: number) => {
    const month = months[page];
    if (!month || page === target.page) return;
    setTarget({ ...opening, page });
    onMonthSelected?.(month);
  };
  const turnBy = (by: number) => (months[target.page + by] ? () => turnTo(target.page + by) : undefined);
  const showToday = () => {
    turnTo(months.indexOf(firstOf(today)));
    if (selected !== today) onDateSelected(today);
  };
  const renderDay = (day: Day) => (
    <MonthDay
      day={day}
      counts={diaryOverview?.[day]}
      isToday={day === today}
      selected={day === selected}
      onPress={() => onDateSelected(day)}
    />
  );
  // Who chooses a day by its month may be years away.
  const titleOf = props.onTitle ? (day: Day) => capitalize(dateText(day, 'MMMM YYYY')) : monthAndWeek;
  const titleDay = target.page === MONTHS_EACH_WAY ? selected : (months[target.page] ?? selected);

  return (
    <View style={styles.calendar}>
      <StripHeader
        heading={props.heading}
        title={props.hideMonth ? undefined : titleOf(titleDay)}
        onTitle={props.onTitle}
        onToday={props.hideTodayButton ? undefined : showToday}
        toggleCalendar={props.toggleCalendar}
        toggleLabel={strings('trainingCalendar.show_week')}
        turns={props.onTitle && { back: turnBy(-1), on: turnBy(1) }}
      />
      <WeekPager
        key={firstOf(selected)}
        pages={months}
        target={target}
        renderPage={(page) => <MonthPage first={months[page] ?? selected} renderDay={renderDay} />}
        onPage={turnTo}
        onStep={(by) => onDateSelected(addDays(selected, by))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: {
    ...brand.styles.barShadow,
    backgroundColor: brand.colors.container_background,
  },
});
