import { useState } from 'react';
import { CLASSES_QUERY, classesShape } from '@/api/booking/chain/queries';
import type { Participation } from '@/api/booking/chain/records';
import { client } from '@/api/graphql/chainClient';
import { readShape } from '@/api/shape';
import { useGraphql } from '@/features/common/useGraphql';
import { addDays, type Day, mondayOf } from '@/lib/days';
import { selectClassFilter } from '@/store/booking/chain/classFilter';
import { compoundId } from '@/store/booking/chain/ownBookings';
import { selectChainNumber, selectHomeGym } from '@/store/gym/selectors';
import { useAppSelector } from '@/store/hooks';
import { inOrder } from '../classOrder';
import { bookingTitle } from './bookingTexts';
import { startOf } from './classState';

/** A class as lists and filters take it. The chain knows its instructors by name only. */
export const toListed = (one: Participation) => ({
  ...one,
  id: compoundId(one.booking),
  name: bookingTitle(one.booking),
  instructors: [one.booking.instructorNames ?? []].flat().map((name) => ({ id: name, name })),
});

export const classesOn = (day: Day, week: readonly Participation[], now: number) =>
  inOrder(
    week.filter(({ booking }) => booking.date === day),
    startOf,
    now,
  ).map(toListed);

/** The chosen gyms, or else the member's own. */
export function useGymIds(): readonly string[] {
  const home = useAppSelector(selectHomeGym);
  const { gym } = useAppSelector(selectClassFilter);
  return gym.length > 0 || !home ? gym : [home];
}

function useVariables(centerIds: readonly string[], from: Day, to: Day) {
  const externalId = useAppSelector(selectChainNumber) ?? 0;
  return { externalId, centerIds: [...centerIds], from, to };
}

/** The classes of these gyms from one day to another. */
export const useClassesQuery = (centerIds: readonly string[], from: Day, to: Day) =>
  useGraphql(CLASSES_QUERY, { variables: useVariables(centerIds, from, to), shape: classesShape });

const weekOf = (day: Day) => [mondayOf(day), addDays(mondayOf(day), 6)] as const;

export const useClassWeek = (day: Day) => useClassesQuery(useGymIds(), ...weekOf(day));

/** The classes of the day's week as a list has just shown them, so that the page of one need not wait. */
export function useShownWeek(day: Day): readonly Participation[] {
  const variables = useVariables(useGymIds(), ...weekOf(day));
  const [held] = useState(() => client.readQuery({ query: CLASSES_QUERY, variables }));
  return (readShape(held, classesShape) as typeof held)?.classes ?? [];
}
