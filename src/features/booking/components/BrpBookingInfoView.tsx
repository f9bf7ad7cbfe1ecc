import type { BrpClass } from '@/api/booking/records';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { capitalize, joinTexts } from '@/lib/text';
import { namesOf } from '../brp/classList';
import { useBusinessUnitsResourcesQuery } from '../brp/queries';
import { getImageUrlForItem } from '../pictures';
import { ClassFacts } from './ClassFacts';

/** Where a class has one instructor or more, the first is shown. */
function useInstructorPicture({ businessUnit, instructors }: BrpClass): string | undefined {
  const resources = useBusinessUnitsResourcesQuery(businessUnit.id);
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
  const { total, leftToBook } = slots ?? {};
  const times = [duration.start, duration.end].map((moment) => dateText(moment, 'HH:mm'));
  return (
    <ClassFacts
      facts={[
        {
          icon: 'workout_info_icon_time',
          lines: [capitalize(dateText(duration.start, 'dddd D MMMM')), joinTexts(times, ' - ')],
        },
        { icon: 'workout_info_icon_map', lines: [businessUnit.name, namesOf(locations)] },
        { icon: 'workout_info_icon_trainer', picture, lines: [namesOf(instructors)] },
      ]}
      footnote={
        total === undefined || leftToBook === undefined
          ? undefined
          : `${total - leftToBook}/${total} ${strings('vdl.booking.places_taken')}`
      }
    />
  );
}
