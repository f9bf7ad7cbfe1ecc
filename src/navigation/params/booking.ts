import type { Purchase, ServiceBooking, ServiceProduct } from '@/api/booking/purchaseRecords';
import type { Named, WebCategory } from '@/api/booking/records';
import type { Day } from '@/lib/days';
import { type Id, type Nested, route, type WithTopTabs } from '../route';

export const bookingRoutes = {
  /** The booking stack, and the first screen of its full set. */
  brp_booking_start: route<(Nested & { startPage?: number }) | undefined>(),
  brp_booking: route<{ businessUnitId: Id; activityId: Id }>(),
  brp_booking_calendar: route<{ startPage?: number; webCategory?: WebCategory } | undefined>(),
  brp_filter_gym: route<{ gyms: readonly Named[]; homeGym?: Named }>(),
  brp_user_terms: route<{ onAccepted: () => void }>(),
  brp_services: route<{ webCategory: WebCategory }>(),
  brp_valuecards: route<{ webCategory: WebCategory }>(),
  brp_service_time_finder: route<{ service: ServiceProduct; businessUnit: number }>(),
  brp_purchase_checkout: route<Purchase>(),
  brp_payment_webview: route<{ paymentUrl: string; order: number }>(),
  brp_service_booking: route<{ serviceBooking: ServiceBooking }>(),
  brp_booking_overview: route(),
  brp_filter: route(),
  brp_filter_workout_type: route(),
  brp_filter_instructor: route(),

  fendrabookingsStart: route<WithTopTabs | undefined>(),
  fendra_booking: route<{ isPersonal: true; index: number } | { bookingIdCompound: string; date?: string }>(),
  /** Which of the member's own classes. */
  fendra_my_booking: route<{ index: number }>(),
  fendraBookingInfoLightbox: route(),
  /** `day` is the one on show: the pickers offer what its week holds. */
  fendra_filter: route<{ day: Day } | undefined>(),
  fendra_filter_gym: route(),
  fendra_filter_workout_type: route<{ day?: Day } | undefined>(),
  /** The names are in the order of the `language`. */
  fendra_filter_instructor: route<{ day?: Day; language?: string } | undefined>(),
  fendra_booking_calendar: route(),
};
