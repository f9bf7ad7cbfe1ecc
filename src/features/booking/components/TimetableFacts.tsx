import { dateText, rangeText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { capitalize } from '@/lib/text';
import { ClassFacts } from './ClassFacts';

interface Props {
  day: string;
  /** "18:30" and, if it is known, the end. */
  times: readonly string[];
  gym?: string;
  room?: string;
  instructors: string;
  /** The address of an instructor's picture. */
  picture?: string;
  /** How many places are taken, and how many there are. */
  taken?: number;
  places?: number;
}

/** When, where and with whom a class is, and how full. */
export function TimetableFacts({ day, times, gym = '', room = '', instructors, picture, taken, places }: Props) {
  return (
    <ClassFacts
      facts={[
        {
          icon: 'workout_info_icon_time',
          lines: [capitalize(dateText(day, 'dddd D MMMM')), rangeText(times[0], times[1])],
        },
        { icon: 'workout_info_icon_map', lines: [gym, room] },
        { icon: 'workout_info_icon_trainer', picture, lines: [instructors] },
      ]}
      footnote={
        taken === undefined || places === undefined
          ? undefined
          : `${taken}/${places} ${strings('vdl.booking.places_taken')}`
      }
    />
  );
}
