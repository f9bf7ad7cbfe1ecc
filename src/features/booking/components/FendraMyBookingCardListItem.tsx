/*
 * Draws a card for one booking with its start, length, day, title, instructors, gym and status.
 * The gyms come from `BookingContext` and the time from `useNow` and `useToday`, on which the
 * status and the word for the day depend. A card that isn't closed opens the booking when pressed
 * and has its texts joined in one label; a closed one is dimmed and can't be pressed.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Participation } from '@/api/booking/chain/records';
import { brand } from '@/config/style';
import { BookingContext } from '@/features/common/BookingContext';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { daysBetween } from '@/lib/days';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { useNow, useToday } from '@/ui/useNow';
import { bookingTarget, bookingTitle, gymOf, instructorsOf } from '../chain/bookingTexts';
import { classStatus, isClosed } from '../chain/classState';
import { bookingCard } from './bookingCard';
import { StatusLine } from './StatusLine';

interface Props {
  booking: Participation;
  /** Of a personal booking, its position in `personalBookings`. */
  index: number;
  /** Whether it stands in a strip, with a width of its own. */
  useBorder?: boolean;
}

/**
 * The order counts: the place in this list is the distance from today in days, plus one.
 */
const nearDays = ['yesterday', 'today', 'tomorrow'] as const;

/** One of the member's own places in a class, or with a personal trainer. */
export function FendraMyBookingCardListItem({ booking: held, index, useBorder = false }: Props) {
  const now = useNow();
  const { centers } = use(BookingContext);
  const { booking, duration, startTime = '' } = held;

  const title = bookingTitle(booking);
  const length = duration ? amountText(duration, strings('minutes_short')) : '';
  // A booking of tomorrow is 1 day off and takes place 2, yesterday's is -1 and takes place 0.
  // Further away the place is 3 or more, or below zero, where the list has nothing, and the date
  // is written out instead.
  const nearDay = nearDays[1 + daysBetween(useToday(), booking.date)];
  const day = nearDay ? strings(nearDay) : dateText(booking.date, 'ddd D MMM');
  const where = joinTexts([instructorsOf(booking), gymOf(booking, centers)], ' | ');
  const status = classStatus(held, now);

  // Takes `startTime` as it is, not the non-breaking space that the card shows for an empty one,
  // and ends with the status texts, so the label tells what the card shows.
  const label = joinTexts([title, day, startTime, length, where, ...status.map(({ text }) => text)]);
  const isDone = isClosed(held, now);
  // For a closed booking nothing is spread, so the card gets no `onPress` and no label either.
  const press = isDone
    ? {}
    : { label, onPress: () => ReactNavigationActions.fendra_booking(bookingTarget(booking, index)) };

  return (
    <Card {...press} style={[styles.card, useBorder && styles.inStrip, isDone && styles.closed]}>
      <View style={styles.when}>
        {/* An empty text would have no height, and the card would grow once the time is known. */}
        <Text variant="h3">{startTime || '\u00a0'}</Text>
        <Text variant="smallBody" color={brand.colors.light_text} style={styles.length}>
          {length}
        </Text>
        <View style={styles.day}>
          <Text variant="h8" color={brand.colors.primary} numberOfLines={1}>
            {day}
          </Text>
        </View>
      </View>
      <View style={styles.what}>
        <Text variant="h5" numberOfLines={1}>
          {title}
        </Text>
        <Text color={brand.colors.light_text} numberOfLines={1}>
          {where}
        </Text>
      </View>
      <StatusLine status={status} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  inStrip: { width: bookingCard.width, minHeight: bookingCard.height },
  closed: { opacity: 0.7 },
  when: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 4 },
  length: { flexShrink: 1 },
  day: {
    marginLeft: 'auto',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: brand.pillRadius,
    backgroundColor: brand.colors.tint,
  },
  what: { gap: 2 },
});
