/*
 * Draws one booking of the member in two forms: a BookingRow for a list, or a bordered card for a
 * strip. Both take title, length, status and the closed state from the same values, so the two
 * forms agree. A closed booking stays visible but cannot be opened.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Participation } from '@/api/fendra/bookingRecords';
import { brand } from '@/config/style';
import { bookingTarget, bookingTitle, gymOf, instructorsOf } from '@/features/booking/chain/bookingTexts';
import { classStatus, isClosed } from '@/features/booking/chain/classState';
import { BookingContext } from '@/features/booking/components/BookingContext';
import { BookingRow } from '@/features/booking/components/BookingRow';
import { StatusLine } from '@/features/booking/components/StatusLine';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { daysBetween, today } from '@/lib/days';
import { joinTexts } from '@/lib/text';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  booking: Participation;
  /** Of a personal booking, its position in `personalBookings`. */
  index: number;
  /** Draws a card of its own, for a strip, and not the row of a list. */
  useBorder?: boolean;
}

/**
 * The position is the number of days from today, so the order matters; the words are also
 * translation keys.
 */
const nearDays = ['today', 'tomorrow'] as const;

/** One of the member's own places in a class, or with a personal trainer. */
export function FendraMyBookingCardListItem({ booking: held, index, useBorder = false }: Props) {
  const navigation = useNavigation();
  const { centers } = use(BookingContext);
  // A booking without a start time shows an empty text in its place.
  const { booking, duration, startTime = '' } = held;

  const title = bookingTitle(booking);
  // A missing or zero duration gives an empty text instead of a length of nothing.
  const length = duration ? amountText(duration, strings('minutes_short')) : '';
  const status = classStatus(held);
  const closed = isClosed(held);
  // Having no handler is what marks a booking as closed further down: the row gets no onPress, and
  // the card is drawn dimmed and without one.
  const open = closed ? undefined : () => navigation.navigate('fendra_booking', bookingTarget(booking, index));

  if (!useBorder) {
    return (
      <BookingRow
        date={dateText(booking.date, 'ddd D MMM')}
        time={startTime}
        title={title}
        lines={[joinTexts([length, instructorsOf(booking)], ' | '), gymOf(booking, centers) ?? '']}
        status={status}
        over={closed}
        onPress={open}
      />
    );
  }

  // A booking for today gives 0 and so 'today', and one for the day after gives 1 and 'tomorrow'.
  // At 2 or more, or at a negative number for a past day, the lookup finds undefined and the date
  // is written out.
  const nearDay = nearDays[daysBetween(today(), booking.date)];
  const day = nearDay ? strings(nearDay) : dateText(booking.date, 'ddd D MMM');
  const where = joinTexts([instructorsOf(booking), gymOf(booking, centers)], ' | ');
  const contents = (
    <>
      <View style={styles.when}>
        <Text variant="h3">{startTime}</Text>
        <Text variant="smallBody" color={brand.colors.light_text} style={styles.length}>
          {length}
        </Text>
        <View style={[styles.day, !!nearDay && styles.near]}>
          <Text variant="h8" color={nearDay ? brand.colors.onPrimary : brand.colors.primary} numberOfLines={1}>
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
    </>
  );
  // One label for the whole pressable card, put together from what its separate texts say, since
  // those are cut to one line on screen. The closed card gets no label, and its texts stand for
  // themselves.
  const label = joinTexts([title, day, startTime, length, where, ...status.map(({ text }) => text)]);
  return open ? (
    <Card label={label} onPress={open} style={styles.card}>
      {contents}
    </Card>
  ) : (
    <Card style={[styles.card, styles.closed]}>{contents}</Card>
  );
}

/** The width of a card in a strip: beside it, the next one shows. */
export const BOOKING_CARD_WIDTH = 264;

/**
 * The automatic left margin pushes the day to the far end of its line, and the length is the text
 * that shrinks when room is short. The near style comes after day in the list, so its stronger
 * background wins.
 */
const styles = StyleSheet.create({
  card: { width: BOOKING_CARD_WIDTH, gap: 8 },
  closed: { opacity: 0.7 },
  when: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  length: { flexShrink: 1 },
  day: {
    marginLeft: 'auto',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: brand.pillRadius,
    backgroundColor: brand.colors.tint,
  },
  near: { backgroundColor: brand.colors.primary },
  what: { gap: 2 },
});
