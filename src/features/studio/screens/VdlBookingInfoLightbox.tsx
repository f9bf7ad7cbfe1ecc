/*
 * Tells in a popup how a booking or its cancellation ended, from the class record and the flag
 * handed over in the route. The flag is tested first, so a cancellation gets its own header
 * whatever status the record carries.
 */
import { placeInLine } from '@/features/booking/statusTexts';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { capitalize, joinTexts } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';

/** How a booking or its cancellation ended. */
export function VdlBookingInfoLightbox({ route }: ScreenProps<'vdl_booking_info_lightbox'>) {
  const { one, cancelled } = route.params;
  const { name, duration, gym, bookingStatus, queuePosition } = one;
  const header: TextKey = cancelled
    ? 'vdl.booking.cancelled_by_user'
    : bookingStatus === 'booked'
      ? 'vdl.booking.booked'
      : 'vdl.booking.queued';
  const lines = [name, capitalize(dateText(duration.start, 'dddd D MMMM, HH:mm')), gym.name];
  // The place is added only for a queued class with a known position; 0 counts as unknown.
  if (bookingStatus === 'queued' && queuePosition) lines.push(placeInLine(queuePosition).text);
  return <MessageLightbox header={strings(header)} text={joinTexts(lines, '\n')} />;
}
