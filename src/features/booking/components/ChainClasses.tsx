/*
 * Shows the chain's classes of one day in the shared calendar, or the way to a gym while none is
 * known. `ChainClasses` decides between the two: with a gym id it renders `ClassesOfDay`, without
 * one it loads the user and shows how that goes. `ClassesOfDay` takes the week of the day, picks
 * that day's classes out of it and draws them through `ChainClassRow`. The day belongs to the
 * caller and the filter to the store, so neither is held here.
 */
import { use } from 'react';
import type { Participation } from '@/api/booking/chain/records';
import { BookingContext } from '@/features/common/BookingContext';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import type { Day } from '@/lib/days';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { clearClassFilter, keepClassFilter, selectClassFilter } from '@/store/booking/chain/classFilter';
import { compoundId } from '@/store/booking/chain/ownBookings';
import { loadFendraUser } from '@/store/gym/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useNow } from '@/ui/useNow';
import { bookingTitle, gymOf, instructorsOf } from '../chain/bookingTexts';
import { classStatus, isOver } from '../chain/classState';
import { classesOn, useClassWeek, useGymIds } from '../chain/classWeek';
import { useKeptFilter } from '../chain/useKeptFilter';
import { BookingRow } from './BookingRow';
import { ChooseGym } from './ChooseGym';
import { ClassCalendar } from './ClassCalendar';

function ChainClassRow({ one }: { one: Participation }) {
  const { centers } = use(BookingContext);
  const now = useNow();
  const { booking, duration, startTime = '' } = one;
  const length = duration ? amountText(duration, strings('minutes_short')) : '';
  return (
    <BookingRow
      time={startTime}
      title={bookingTitle(booking)}
      lines={[
        joinTexts([length, instructorsOf(booking)], ' | '),
        joinTexts([gymOf(booking, centers), booking.room], ' | '),
      ]}
      status={classStatus(one, now)}
      over={isOver(one, now)}
      onPress={() =>
        ReactNavigationActions.fendra_booking({ bookingIdCompound: compoundId(booking), date: booking.date })
      }
    />
  );
}

interface Props {
  day: Day;
  onDay: (day: Day) => void;
}

function ClassesOfDay({ day, onDay }: Props) {
  const dispatch = useAppDispatch();
  const filter = useAppSelector(selectClassFilter);
  // The week's load states go on to the calendar as they are. Until there is a `result`, the day
  // is shown with an empty list of classes.
  const { result, ...states } = useClassWeek(day);
  return (
    <ClassCalendar
      {...states}
      classes={classesOn(day, result?.classes ?? [], useNow())}
      renderClass={(one) => <ChainClassRow one={one} />}
      filter={filter}
      clearFilter={() => {
        dispatch(clearClassFilter());
        void dispatch(keepClassFilter(filter));
      }}
      day={day}
      onDay={onDay}
    />
  );
}

/** The days and classes of the chosen gyms, or else of the member's own. Who has none is asked to choose. */
export function ChainClasses(props: Props) {
  const dispatch = useAppDispatch();
  const hasGym = useGymIds().length > 0;
  const member = useLoad(hasGym ? null : () => dispatch(loadFendraUser()));
  useKeptFilter();

  // A known gym goes first, so the calendar comes up as soon as there is an id, whatever came of
  // loading the user. The last line is reached when that load is neither running nor failed and
  // there is no gym even so.
  if (hasGym) return <ClassesOfDay {...props} />;
  if (member.loading) return <LoadingState />;
  if (member.failed) return <FailedState onRetry={member.onRefresh} />;
  return <ChooseGym openFilter={() => ReactNavigationActions.fendra_filter()} />;
}
