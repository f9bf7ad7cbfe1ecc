import type { Named } from '@/api/booking/records';
import { callApi } from '@/api/callApi';
import { errorCodeOf } from '@/api/ResponseError';
import type { RequestDescriptor } from '@/api/request';
import type { StudioClass } from '@/api/studio/classRecords';
import { StudioClassService } from '@/api/studio/StudioClassService';
import { StudioMemberService } from '@/api/studio/StudioMemberService';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { byName } from '@/lib/byName';
import type { Day } from '@/lib/days';
import { pageOnTop } from '@/navigation/AppNavigation';
import { tellBooked } from '../booking/tellBooked';
import { tellFailed, wantsRetry } from '../dialogs';
import { type Refusals, showRefusal } from '../signIn/refusals';
import type { Thunk } from '../types';
import { load } from '../work';
import { VDL_CLASS_LOADED, VDL_CLASSES_LOADED } from './reducer';

/** Quietly, a failure leaves what is on show without a word. */
export const loadClasses = (date: Day, quietly = false) =>
  load({
    request: StudioClassService.ofDay(date),
    loaded: VDL_CLASSES_LOADED,
    place: ['vdl classes'],
    tell: quietly ? undefined : tellFailed('vdl.errors.available_bookings'),
  });

export const loadClass = (id: number, quietly = false) =>
  load({
    request: StudioClassService.one(id),
    loaded: VDL_CLASS_LOADED,
    tell: quietly ? undefined : tellFailed('vdl.errors.available_booking'),
  });

export const isOwn = ({ bookingStatus = '' }: StudioClass): boolean => ['booked', 'queued'].includes(bookingStatus);

/**
 * Resolves to the class as it now stands, or to nothing when the member has been told of a failure. An answer may be
 * lost on its way, so after a failure the class itself tells whether it worked.
 */
const change =
  (
    id: number,
    request: RequestDescriptor<{ result: StudioClass }>,
    hasWorked: (one: StudioClass) => boolean,
    tell: (failure: Error) => void,
  ): Thunk<StudioClass | undefined> =>
  async (dispatch) => {
    const { isOpen, goOn } = pageOnTop();
    const { error, payload } = await callApi(dispatch, request);
    if (!error) {
      dispatch(VDL_CLASS_LOADED(payload.result));
      return payload.result;
    }
    const now = await dispatch(loadClass(id, true));
    if (now && hasWorked(now)) {
      if (isOwn(now) && !isOpen()) tellBooked(now.bookingStatus === 'queued', now.name);
      return now;
    }
    if (isOpen() || errorCodeOf(payload) !== undefined) return void tell(payload);
    // Whoever has left the page can't press its button again.
    if (await wantsRetry(strings('connection_error')))
      return goOn(() => dispatch(change(id, request, hasWorked, tell)));
  };

const refused = (message: TextKey) => ({ title: 'start.errors.title', message }) as const;

const refusals: Refusals = {
  5033: refused('vdl.errors.5033'),
  5036: refused('vdl.errors.5036'),
  5040: refused('vdl.errors.5040'),
};

/** Books a class, or lines up for it. */
export const bookClass = (id: number) =>
  change(id, StudioClassService.book(id), isOwn, (failure) => showRefusal(errorCodeOf(failure), refusals));

export const cancelClass = (id: number) =>
  change(id, StudioClassService.cancel(id), (one) => !isOwn(one), tellFailed('vdl.errors.cancel_workout'));

interface Choices {
  gyms: Named[];
  workoutTypes: Named[];
  instructors: Named[];
}

const named = (all: readonly Named[]): Named[] => byName(all.filter(({ name }) => name));

/** All that the filter can offer, by name. Of several lists that fail, the member hears of the first. */
export const loadChoices = (): Thunk<Choices | undefined> => async (dispatch) => {
  const { isOnTop } = pageOnTop();
  const [gyms, workoutTypes, instructors] = await Promise.all([
    dispatch(load({ request: StudioMemberService.gyms() })),
    dispatch(load({ request: StudioClassService.workoutTypes() })),
    dispatch(load({ request: StudioClassService.instructors() })),
  ]);
  if (gyms && workoutTypes && instructors) {
    return { gyms: named(gyms), workoutTypes: named(workoutTypes), instructors: named(instructors) };
  }
  const missing = gyms ? (workoutTypes ? 'load_instructors' : 'load_workout_types') : 'load_gyms';
  if (isOnTop()) tellFailed(`vdl.errors.${missing}`)();
};
