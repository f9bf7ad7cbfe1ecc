/*
 * Stacks a month calendar over the cards of the chosen day. That day comes from the store, and
 * choosing another dispatches it back there, so calendar, cards and footer move together. Booked
 * classes come from a context instead and are used twice: in the counts for the calendar and in
 * the sections of the day. The footer speaks for both sources when something is loading, has
 * failed or is empty.
 */
import { Fragment, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { BookingContext } from '@/features/common/BookingContext';
import { strings } from '@/i18n/strings';
import { bookedClasses, calcBookingArrayIndex, compoundId } from '@/store/booking/chain/ownBookings';
import { selectCalendarDate } from '@/store/calendar/calendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LongRows } from '@/ui/lists/LongRows';
import { Text } from '@/ui/text/Text';
import { entryKey } from '../../entries';
import { daySections, withBookedClasses } from '../../sections';
import { CalendarBookedImageCard } from '../cards/CalendarBookedImageCard';
import { EntryCard } from '../cards/EntryCard';
import { AddCalendarCard } from '../sheet/AddCalendarCard';
import { FullCalendar } from './FullCalendar';
import { LogFooter } from './LogFooter';
import { useMonthLoads } from './useMonthLoads';
import { useSelectedDay } from './useSelectedDay';

/**
 * `cards` is spread into each entry card, so its keys must be props of that card. `titles` only
 * shows or hides the section names; the sections are the same either way.
 */
const looks = {
  marvo: { titles: false, cards: { variant: 'marvo', noteVariant: 'generic' } },
  fendra: { titles: true, cards: { variant: 'fendra', isRaised: true, hideDetails: true } },
} as const;

interface Props {
  variant: keyof typeof looks;
  showScore?: boolean;
  toggleCalendar?: () => void;
}

/** The activity log as a month over the chosen day's cards, with the member's booked classes among them. */
export function MonthLog({ variant, showScore, toggleCalendar }: Props) {
  const dispatch = useAppDispatch();
  const diary = useAppSelector((state) => state.training.diary);
  const { today, day, entries } = useSelectedDay();
  // The returned function has to reach the calendar, or turning a page by hand would load no
  // counts for the new month.
  const onMonthSelected = useMonthLoads(day);
  const bookings = use(BookingContext);

  const look = looks[variant];
  // Kept whole, because the calendar needs the classes of other days too. With the 14th chosen, a
  // class on the 15th is passed to the calendar but gets no card.
  const booked = bookedClasses(bookings);
  const sections = daySections(
    entries,
    booked.filter(({ booking }) => booking.date === day),
    today,
  );

  // A booked card's index is worked out against all `bookings`, not against its section, so
  // narrowing to one day does not shift it. The footer counts sections rather than cards: a day
  // reads as empty when it yields no section.
  return (
    <View style={styles.log}>
      <FullCalendar
        heading={variant === 'marvo' ? strings('home.activity_log') : undefined}
        selectedDate={day}
        diaryOverview={withBookedClasses(diary, booked)}
        onDateSelected={(date) => dispatch(selectCalendarDate(date))}
        onMonthSelected={onMonthSelected}
        toggleCalendar={toggleCalendar}
      />
      <View style={styles.cards}>
        {variant === 'marvo' ? <AddCalendarCard date={day} /> : null}
        {sections.map((section) => (
          <Fragment key={section.name}>
            {look.titles ? (
              <Text role="heading" variant="h7" color={brand.colors.light_text} style={styles.title}>
                {strings(`calendar_sections.${section.name}`)}
              </Text>
            ) : null}
            {section.classes.map((held) => (
              <CalendarBookedImageCard
                key={compoundId(held.booking)}
                activity={held}
                index={calcBookingArrayIndex(held.booking, bookings)}
              />
            ))}
            <LongRows
              items={section.entries}
              renderRow={(entry, index) => (
                <EntryCard
                  key={entryKey(entry, index)}
                  {...look.cards}
                  activity={entry}
                  selectedDate={day}
                  showScore={showScore}
                />
              )}
            />
          </Fragment>
        ))}
        <LogFooter day={day} empty={sections.length === 0} others={bookings} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  log: { flexGrow: 1, backgroundColor: brand.colors.page_background },
  cards: { gap: 10, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  title: { marginTop: 4, letterSpacing: 0.2 },
});
