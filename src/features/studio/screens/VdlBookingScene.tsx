import type { StudioClass } from '@/api/studio/classRecords';
import { namesOf } from '@/features/booking/brp/classList';
import { ClassFacts } from '@/features/booking/components/ClassFacts';
import { ClassPage } from '@/features/booking/components/ClassPage';
import { useClassButton } from '@/features/booking/components/useClassButton';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { capitalize, joinTexts } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { bookClass, cancelClass, loadClass } from '@/store/vdl/classes';
import { useLoad } from '@/ui/lists/useLoad';
import { classAction, classStatus } from '../classState';

function Facts({ one: { duration, gym, room, instructors, capacity, booked } }: { one: StudioClass }) {
  const times = [duration.start, duration.end].map((moment) => dateText(moment, 'HH:mm'));
  return (
    <ClassFacts
      facts={[
        {
          icon: 'workout_info_icon_time',
          lines: [capitalize(dateText(duration.start, 'dddd D MMMM')), joinTexts(times, ' - ')],
        },
        { icon: 'workout_info_icon_map', lines: [gym.name, room ?? ''] },
        { icon: 'workout_info_icon_trainer', lines: [namesOf(instructors)] },
      ]}
      footnote={capacity > 0 ? `${booked}/${capacity} ${strings('vdl.booking.places_taken')}` : undefined}
    />
  );
}

/** One class, and the button that books or cancels it. */
export function VdlBookingScene({ route, navigation }: ScreenProps<'vdl_booking'>) {
  const id = Number(route.params.id);
  const dispatch = useAppDispatch();
  const one = useAppSelector((state) => state.vdl.classes.find((held) => held.id === id));
  const { failed, onRefresh } = useLoad(() => dispatch(loadClass(id)), id);

  const showEnd = (now: StudioClass | undefined) =>
    now && navigation.navigate('vdl_booking_info_lightbox', { one: now });
  const action = one && classAction(one);
  const button = useClassButton(action ?? 'full', {
    book: async () => showEnd(await dispatch(bookClass(id))),
    cancel: async () => showEnd(await dispatch(cancelClass(id))),
  });

  return (
    <ClassPage
      title={one?.name ?? ''}
      loading={!one && !failed}
      failed={!one}
      onRefresh={onRefresh}
      button={action && button}
      status={one && [classStatus(one)]}
      facts={one ? <Facts one={one} /> : null}
      description={one?.description}
    />
  );
}
