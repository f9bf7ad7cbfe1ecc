/*
 * Reads, books and cancels the studio's group classes, and lists workout types and instructors.
 * Reading, booking and cancelling share one path per class and differ only by HTTP method: get,
 * post and delete. All three read their reply as a class in the same shape, so `bookingStatus` and
 * `queuePosition` can be taken from the answer to a booking.
 */
import type { Day } from '@/lib/days';
import { type Named, namedShape } from '../booking/records';
import { path } from '../encoding';
import { request } from '../request';
import { listOf } from '../shape';
import { classShape, type StudioClass } from './classRecords';

/** The studio's group classes. */
export const StudioClassService = {
  ofDay: (date: Day) =>
    request<StudioClass[]>('GET_VDL_CLASSES', 'get', path`v3/zdm/classes`, {
      params: { date },
      shape: listOf(classShape),
    }),

  one: (id: number) => request<StudioClass>('GET_VDL_CLASS', 'get', path`v3/zdm/classes/${id}`, { shape: classShape }),

  /** Or lines up for it. */
  book: (id: number) =>
    request<StudioClass>('BOOK_VDL_CLASS', 'post', path`v3/zdm/classes/${id}`, { shape: classShape }),

  cancel: (id: number) =>
    request<StudioClass>('CANCEL_VDL_CLASS', 'delete', path`v3/zdm/classes/${id}`, { shape: classShape }),

  workoutTypes: () =>
    request<Named[]>('GET_VDL_WORKOUT_TYPES', 'get', path`v3/zdm/workouttypes`, { shape: listOf(namedShape) }),

  instructors: () =>
    request<Named[]>('GET_VDL_INSTRUCTORS', 'get', path`v3/zdm/instructors`, { shape: listOf(namedShape) }),
};
