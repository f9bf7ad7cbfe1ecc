/*
 * Draws the page of one class or booking of the chain from the record that its caller passes in.
 * The record's state decides which action the button offers, and the action goes to the store with
 * the compound id. The page keeps no copy of the record, so a new state shows once the caller
 * passes it. Times, status and calendar button are all derived from the same record and the
 * current time.
 */
import { type ComponentProps, use } from 'react';
import type { Participation } from '@/api/booking/chain/records';
import { brand } from '@/config/style';
import { BookingContext } from '@/features/common/BookingContext';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { bookClass, cancelClass } from '@/store/booking/chain/classBooking';
import { compoundId } from '@/store/booking/chain/ownBookings';
import { selectChainNumber } from '@/store/gym/selectors';
import { useAppSelector } from '@/store/hooks';
import { useNow } from '@/ui/useNow';
import { bookingTitle, gymOf, instructorsOf } from '../chain/bookingTexts';
import { classStatus, isOver, startOf } from '../chain/classState';
import { AddToCalendar } from './AddToCalendar';
import { ClassPage } from './ClassPage';
import { TimetableFacts } from './TimetableFacts';
import { type ClassAction, useClassButton } from './useClassButton';

/**
 * A state that is not listed here gives no action. Leaving the queue is the same request as giving
 * up a place.
 */
const actions: Partial<Record<string, ClassAction>> = {
  BOOKABLE: 'book',
  BOOKABLE_WAITINGLIST: 'lineUp',
  BOOKED: 'cancel',
  OVERBOOKED_WAITINGLIST: 'cancel',
};

interface Props extends Pick<ComponentProps<typeof ClassPage>, 'loading' | 'failed' | 'onRefresh'> {
  /** Nothing while it loads. */
  one: Participation | undefined;
  /** It is still as a list showed it, so the button waits. */
  checking?: boolean;
  /** The booking that the page opened with is gone. */
  cancelled?: boolean;
}

/** A class of the chain, or a booking of the member's own, with what the member can do about it. */
export function ChainClassPage({ one, checking, cancelled, ...states }: Props) {
  const { centers } = use(BookingContext);
  const now = useNow();
  const externalId = useAppSelector(selectChainNumber) ?? 0;

  // The hooks below have to run on each render, also before there is a class, so the id is empty
  // until then. No action is offered in that time, so it is not sent.
  const id = one ? compoundId(one.booking) : '';
  // Once the class is over or the booking gone, neither an action nor the calendar button is
  // offered, whatever the state still says.
  const isOpen = !!one && !cancelled && !isOver(one, now);
  const button = useClassButton(isOpen ? actions[one.state] : undefined, {
    book: () => bookClass(externalId, id),
    cancel: () => cancelClass(externalId, id),
  });
  // Stands after the last hook, since React needs the same hooks in each render.
  if (!one) return <ClassPage title="" facts={null} {...states} />;

  const { booking, duration, startTime } = one;
  const title = bookingTitle(booking);
  const gym = gymOf(booking, centers);
  const start = startOf(one);
  const end = start.add(duration, 'minute');
  // 18:00 with 45 minutes gives 18:00 and 18:45. A duration of 0 leaves the end empty, and without
  // a start there are no times at all, because startOf would then stand at midnight.
  const times = startTime ? [startTime, duration ? end.format('HH:mm') : ''] : [];
  // classStatus returns no line for this state, so the notice is what explains it.
  const hasLimit = isOpen && one.state === 'NOT_BOOKABLE_MAX_SIMULTANEOUS';
  // Shown in place of the usual status, which would still speak of the booking as it was. Once the
  // class is over, classStatus takes over again and says that it has ended.
  const gone = { text: strings('vdl.booking.cancelled_by_user'), color: brand.colors.booking.full, large: true };

  return (
    <ClassPage
      {...states}
      title={title}
      button={button && { ...button, loading: button.loading || checking }}
      status={cancelled && !isOver(one, now) ? [gone] : classStatus(one, now)}
      facts={
        <>
          <TimetableFacts
            day={booking.date}
            times={times}
            gym={gym}
            room={booking.room}
            instructors={instructorsOf(booking)}
            taken={booking.booked}
            places={booking.capacity}
          />
          {isOpen && startTime && one.state === 'BOOKED' ? (
            <AddToCalendar
              title={title}
              start={start}
              end={end}
              location={joinTexts([gym, booking.room])}
              notes={booking.description}
            />
          ) : null}
        </>
      }
      notice={hasLimit ? strings('booking.blocked_workout_info_text') : undefined}
      noticeLink={{
        text: strings('booking.blocked_modal_button_txt'),
        onPress: () => ReactNavigationActions.fendraBookingInfoLightbox(),
      }}
      description={booking.description}
    />
  );
}
