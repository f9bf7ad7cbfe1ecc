import type { StudioClass } from '@/api/studio/classRecords';
import { namesOf } from '@/features/booking/brp/classList';
import { ClassPage } from '@/features/booking/components/ClassPage';
import { TimetableFacts } from '@/features/booking/components/TimetableFacts';
import { useClassButton } from '@/features/booking/components/useClassButton';
import { dateText } from '@/i18n/dates';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { bookClass, cancelClass, loadClass } from '@/store/vdl/classes';
import { useLoad } from '@/ui/lists/useLoad';
import { classAction, classStatus } from '../classState';

function Facts({ one: { duration, gym, room, instructors, capacity, booked } }: { one: StudioClass }) {
  return (
    <TimetableFacts
      day={duration.start}
      times={[duration.start, duration.end].map((moment) => dateText(moment, 'HH:mm'))}
      gym={gym.name}
      room={room}
      instructors={namesOf(instructors)}
      taken={booked}
      places={capacity || undefined}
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
  const button = useClassButton(one && classAction(one), {
    book: async () => showEnd(await dispatch(bookClass(id))),
    cancel: async () => showEnd(await dispatch(cancelClass(id))),
  });

  return (
    <ClassPage
      title={one?.name ?? ''}
      loading={!one && !failed}
      failed={!one}
      onRefresh={onRefresh}
      button={button}
      status={one && [classStatus(one)]}
      facts={one ? <Facts one={one} /> : null}
      description={one?.description}
    />
  );
}
