/*
 * Shows one class with its facts, status and button, and opens a popup with the outcome once a
 * booking or cancellation gives back a class. The class is read from the store by its id, while
 * the loads and the two actions are dispatched with that same id. What the button does follows
 * from classAction, so it changes with both the record and the time.
 */
import dayjs from 'dayjs';
import type { StudioClass } from '@/api/studio/classRecords';
import { namesOf } from '@/features/booking/classList';
import { AddToCalendar } from '@/features/booking/components/AddToCalendar';
import { ClassPage } from '@/features/booking/components/ClassPage';
import { TimetableFacts } from '@/features/booking/components/TimetableFacts';
import { useClassButton } from '@/features/booking/components/useClassButton';
import { dateText } from '@/i18n/dates';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { bookClass, cancelClass, loadClass } from '@/store/studio/classes';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { useNow } from '@/ui/useNow';
import { classAction, classStatus, isOver } from '../classState';

function Facts({ one }: { one: StudioClass }) {
  const now = useNow();
  // A capacity of 0 is handed on as undefined, like an unknown one, while the booked count goes on
  // unchanged. The calendar button needs a booked class that is not yet over; a place in the queue
  // is not enough.
  const { name, duration, gym, room, instructors, capacity, booked, bookingStatus } = one;
  return (
    <>
      <TimetableFacts
        day={duration.start}
        times={[duration.start, duration.end].map((moment) => dateText(moment, 'HH:mm'))}
        gym={gym.name}
        room={room}
        instructors={namesOf(instructors)}
        taken={booked}
        places={capacity || undefined}
      />
      {bookingStatus === 'booked' && !isOver(one, now) ? (
        <AddToCalendar
          title={name}
          start={dayjs(duration.start)}
          end={dayjs(duration.end)}
          location={joinTexts([gym.name, room])}
          notes={one.description}
        />
      ) : null}
    </>
  );
}

/** One class, and the button that books or cancels it. */
export function VdlBookingScene({ route, navigation }: ScreenProps<'vdl_booking'>) {
  // Made a number because the strict comparison below would never match a string id.
  const id = Number(route.params.id);
  const now = useNow();
  const dispatch = useAppDispatch();
  // A class that the store already holds shows at once, without waiting for the load.
  const one = useAppSelector((state) => state.vdl.classes.find((held) => held.id === id));
  const { loading, onRefresh } = useLoad(() => dispatch(loadClass(id)), id);
  useReturn(() => dispatch(loadClass(id, true)));

  // Here now is the class that the action gave back, not the time. Nothing opens when there is
  // none, or when the member has left the screen during the wait.
  const showEnd = (now: StudioClass | undefined, cancelled = false) =>
    now && navigation.isFocused() && ReactNavigationActions.vdl_booking_info_lightbox({ one: now, cancelled });
  // Until the class is held there is no action to give the button.
  const button = useClassButton(one && classAction(one, now), {
    book: async () => showEnd(await dispatch(bookClass(id))),
    cancel: async () => showEnd(await dispatch(cancelClass(id)), true),
  });

  return (
    <ClassPage
      title={one?.name ?? ''}
      loading={!one && loading}
      failed={!one}
      onRefresh={onRefresh}
      button={button}
      status={one && classStatus(one, now)}
      facts={one ? <Facts one={one} /> : null}
      description={one?.description}
    />
  );
}
