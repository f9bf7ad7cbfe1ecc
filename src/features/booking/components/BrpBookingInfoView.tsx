/*
 * Takes a class apart into the plain texts and numbers that TimetableFacts shows. The picture
 * needs a query of its own, for the resources of the class's gym, and is missing until that has an
 * answer.
 */
import type { BrpClass } from '@/api/booking/records';
import { dateText } from '@/i18n/dates';
import { getImageUrlForItem } from '../brp/pictures';
import { useBusinessUnitsResourcesQuery } from '../brp/queries';
import { namesOf } from '../classList';
import { TimetableFacts } from './TimetableFacts';

/** Where a class has one instructor or more, the first is shown. */
function useInstructorPicture({ businessUnit, instructors }: BrpClass): string | undefined {
  const resources = useBusinessUnitsResourcesQuery(businessUnit.id);
  // With no instructors, `first` is undefined and so is the picture, though the query is still
  // made.
  const [first] = instructors ?? [];
  return (
    first &&
    getImageUrlForItem(
      resources.data?.find(({ id }) => id === first.id),
      30,
    )
  );
}

/** The facts of a class. */
export function BrpBookingInfoView({ booking }: { booking: BrpClass }) {
  const { duration, businessUnit, locations, instructors, slots } = booking;
  const picture = useInstructorPicture(booking);
  // The server counts free places and the page shows taken ones: 20 in total with 12 left gives 8.
  // If either is missing, `taken` stays undefined instead of becoming NaN.
  const { total, leftToBook } = slots ?? {};
  return (
    <TimetableFacts
      day={duration.start}
      times={[duration.start, duration.end].map((moment) => dateText(moment, 'HH:mm'))}
      gym={businessUnit.name}
      room={namesOf(locations)}
      instructors={namesOf(instructors)}
      picture={picture}
      taken={total === undefined || leftToBook === undefined ? undefined : total - leftToBook}
      places={total}
    />
  );
}
