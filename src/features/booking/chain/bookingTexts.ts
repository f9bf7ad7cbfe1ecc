import type { BookingRecord, CenterRecord } from '@/api/booking/chain/records';
import { strings } from '@/i18n/strings';
import type { RouteParams } from '@/navigation/types';
import { compoundId, isPersonal } from '@/store/booking/chain/ownBookings';

/** A personal training goes by that name, whatever the gym calls its product. */
export const bookingTitle = ({ activity, name }: BookingRecord): string =>
  activity.activityType === 'STAFF_BOOKING' ? strings('vdl.booking.personaltraining') : name || activity.name;

export const instructorsOf = ({ instructorNames }: BookingRecord, separator = ', '): string =>
  [instructorNames ?? []].flat().join(separator);

export const gymOf = ({ bookingId }: BookingRecord, centers: readonly CenterRecord[]): string | undefined =>
  centers.find(({ centerId }) => `${centerId}` === `${bookingId.center}`)?.webName;

/** How the booking screen is told of a booking: a personal one by its place in its list. */
export const bookingTarget = (booking: BookingRecord, index: number): RouteParams['fendra_booking'] =>
  isPersonal(booking) ? { isPersonal: true, index } : { bookingIdCompound: compoundId(booking), date: booking.date };
