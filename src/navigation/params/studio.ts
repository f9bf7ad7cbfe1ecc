/*
 * Types the membership and class booking screens. The three narrower filter screens are handed
 * their lists by whoever opens them, whereas `vdl_filter` and the calendar get nothing.
 */
import type { Named } from '@/api/booking/records';
import type { StudioClass } from '@/api/studio/classRecords';
import type { Day } from '@/lib/days';
import { type Id, route } from '../route';

/**
 * Each narrower filter needs its list, though an empty one satisfies the type. `vdlSendReceipts`
 * needs both days, so a period open at one end does not compile.
 */
export const studioRoutes = {
  vdlMember: route(),
  vdlAgreement: route(),
  vdlAgreementPeriod: route(),
  vdlPayment: route(),
  vdlHomeGym: route(),
  vdlReceipts: route(),
  vdlSendReceipts: route<{ fromDate: Day; toDate: Day }>(),

  vdl_booking_calendar: route(),
  vdl_booking: route<{ id: Id }>(),
  /** A class as its booking has left it, or its cancellation. */
  vdl_booking_info_lightbox: route<{ one: StudioClass; cancelled?: boolean }>(),
  vdl_filter: route(),
  vdl_filter_gym: route<{ gyms: readonly Named[] }>(),
  vdl_filter_workout_type: route<{ workoutTypes: readonly Named[] }>(),
  vdl_filter_instructor: route<{ instructors: readonly Named[] }>(),
};
