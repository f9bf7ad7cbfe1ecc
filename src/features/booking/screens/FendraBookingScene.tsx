import { use } from 'react';
import type { Participation } from '@/api/booking/chain/records';
import { BookingContext } from '@/features/common/BookingContext';
import { addDays } from '@/lib/days';
import type { ScreenProps } from '@/navigation/types';
import { compoundId } from '@/store/booking/chain/ownBookings';
import { useToday } from '@/ui/useNow';
import { useClassesQuery, useShownWeek } from '../chain/classWeek';
import { ChainClassPage } from '../components/ChainClassPage';
import { OwnBookingPage } from '../components/OwnBookingPage';

/** How far ahead there are classes. */
const DAYS_AHEAD = 27;

/** `id` is compound: the gym's own comes first in it. */
function ClassOfGym({ id, date }: { id: string; date?: string }) {
  const today = useToday();
  const { userBookings } = use(BookingContext);
  const [gym = ''] = id.split('p');
  const { result, ...states } = useClassesQuery([gym], date ?? today, date ?? addDays(today, DAYS_AHEAD));
  const shown = useShownWeek(date ?? today);
  const find = (classes: readonly Participation[]) => classes.find(({ booking }) => compoundId(booking) === id);
  // Until it has come, and without a connection, the class is as it was last seen.
  const seen = find([result?.classes ?? [], userBookings, shown].flat());
  // A booking that has worked since is known from the member's own.
  const { state, queuePosition } = (states.failed && find(userBookings)) || {};
  const one = seen && state ? { ...seen, state, queuePosition } : seen;
  return (
    <ChainClassPage
      one={one}
      checking={states.loading}
      loading={states.loading && !one}
      failed={!one}
      onRefresh={states.onRefresh}
    />
  );
}

/** A class, or a personal booking of the member's own. */
export function FendraBookingScene({ route: { params } }: ScreenProps<'fendra_booking'>) {
  const { personalBookings } = use(BookingContext);
  if ('isPersonal' in params) return <OwnBookingPage bookings={personalBookings} index={params.index} />;
  return <ClassOfGym id={params.bookingIdCompound} date={params.date} />;
}
