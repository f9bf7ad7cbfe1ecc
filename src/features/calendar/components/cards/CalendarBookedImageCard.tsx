/*
 * Draws a booking as a row with a picture and three lines of text, and opens the booking on a tap.
 * The texts are worked out once and serve both the drawn lines and the label for a screen reader.
 * Unlike the cards of diary entries it has no menu on a long press, so it uses `Touchable`
 * directly.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Participation } from '@/api/booking/chain/records';
import { heroImageUrl } from '@/api/logging/iconAddresses';
import { brand } from '@/config/style';
import { bookingTarget, bookingTitle, gymOf, instructorsOf } from '@/features/booking/chain/bookingTexts';
import { BookingContext } from '@/features/common/BookingContext';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isPersonal } from '@/store/booking/chain/ownBookings';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';
import { CardTitle } from './CardTitle';
import { cardLooks, raised } from './cardLooks';

const CLASS_ICON = 4;

interface Props {
  activity: Participation;
  /** Of a personal booking, its position in `personalBookings`. */
  index: number;
}

/** A booked class or personal training, among the day's entries. */
export function CalendarBookedImageCard({ activity: { booking, duration }, index }: Props) {
  // The gym's name is looked up among the centers of the context, so the card must be drawn where
  // that context can be read.
  const { centers } = use(BookingContext);
  const title = bookingTitle(booking);
  // A missing duration and one of zero both become a dash, so that the line keeps its two halves
  // around the bar.
  const length = duration ? amountText(duration, strings('minutes_short')) : '-';
  // A personal booking is described by its instructors, any other by the one text for group
  // training.
  const kind = isPersonal(booking) ? instructorsOf(booking, ',') : strings('vdl.booking.grouptraining');
  const center = gymOf(booking, centers);

  // The target carries the index along with the booking, so the caller must pass the position
  // described in `Props`.
  return (
    <Touchable
      label={joinTexts([title, length, kind, center])}
      pressedOpacity={0.7}
      onPress={() => ReactNavigationActions.fendra_booking(bookingTarget(booking, index))}
      style={[styles.row, cardLooks.fendra.frame, raised]}
    >
      <RemotePicture uri={heroImageUrl(CLASS_ICON)} style={styles.picture} />
      <View style={styles.texts}>
        <CardTitle variant="fendra" title={title} />
        <Text size={12} numberOfLines={1}>{`${length} | ${kind}`}</Text>
        <Text size={12} color={brand.colors.light_text} numberOfLines={1}>
          {center}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The picture has only a width: stretching gives it the height of the row, which the texts decide.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: cardLooks.fendra.picture, alignSelf: 'stretch', backgroundColor: brand.colors.tint },
  texts: { flex: 1, gap: 2, paddingVertical: 6 },
});
