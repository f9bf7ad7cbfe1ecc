/*
 * Feeds the class calendar from three queries: the customer for the home gym, the week of classes
 * at the chosen gyms, and the member's bookings, which are matched to the classes by id. The day
 * is local state, the filter is in the store. A week that arrives also sends its workout types and
 * instructors to the store as choices.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { brpTime } from '@/api/booking/brpTime';
import type { BrpClass } from '@/api/booking/records';
import { addDays, type Day, mondayOf, today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { setInstructors, setWorkoutTypes, updateFilterClear } from '@/store/booking/brp/filter';
import { findBooking, withBooking } from '@/store/booking/brp/ownBookings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNow } from '@/ui/useNow';
import { isOver } from '../brp/bookingState';
import { useBookingsQuery, useCustomerQuery, useGroupActivitiesQuery } from '../brp/queries';
import { choicesIn } from '../classFilter';
import { classesOn } from '../classList';
import { BrpBookingCard } from './BrpBookingCard';
import { ClassCalendar } from './ClassCalendar';

/** The days and classes of the chosen gyms, or else of the member's own. */
export function Classes({ webCategory }: { webCategory?: number }) {
  const now = useNow();
  const dispatch = useAppDispatch();
  const filter = useAppSelector((state) => state.brp.filter);
  const [day, setDay] = useState<Day>(today);
  const customer = useCustomerQuery();
  const bookings = useBookingsQuery();

  const home = customer.data?.businessUnit?.id;
  // With gym 7 as home, a filter of `[12]` gives `[12]` and an empty one gives `[7]`. With neither
  // it stays empty and no week is asked for.
  const gyms = filter.gym.length > 0 || home === undefined ? filter.gym : [home];
  // Counted from Monday, so leafing from a Tuesday to the Friday after it repeats the same query.
  const monday = mondayOf(day);
  const week = useGroupActivitiesQuery(
    gyms.length > 0
      ? { businessUnitIds: gyms, start: brpTime(monday), end: brpTime(addDays(monday, 7)), webCategory }
      : undefined,
  );
  // Without a gym there is nothing to ask for yet.
  const states = gyms.length > 0 ? week : customer;

  const offerChoices = useEffectEvent((classes: readonly BrpClass[]) => {
    const { workoutTypes, instructors } = choicesIn(classes);
    dispatch(setWorkoutTypes(workoutTypes));
    dispatch(setInstructors(instructors));
  });
  // While there is no data the choices are emptied. They come from the whole week before the
  // calendar filters it, so choosing one workout type doesn't take away the others.
  useEffect(() => offerChoices(week.data ?? []), [week.data]);

  return (
    <ClassCalendar
      loading={states.loading}
      failed={states.failed}
      onRefresh={states.onRefresh}
      classes={classesOn(day, week.data ?? []).map((one) => withBooking(one, findBooking(bookings.data, one.id)))}
      isOver={({ duration }) => isOver(duration, now)}
      filter={filter}
      clearFilter={() => dispatch(updateFilterClear())}
      renderClass={(one) => (
        <BrpBookingCard
          activity={one}
          onPress={() =>
            ReactNavigationActions.brp_booking({ businessUnitId: one.businessUnit.id, activityId: one.id })
          }
        />
      )}
      day={day}
      onDay={setDay}
    />
  );
}
