/*
 * Declares the booking screens, the route that usually shows each, and the routes each must find
 * in its own stack. The screens are loaded by functions, so their code is imported only when an
 * entry is called. Two families stand side by side, `Brp` and `Fendra`, and no `leadsTo` entry
 * crosses from one to the other.
 */
import { area } from './area';

/**
 * `area` takes the screen names from `screens` alone. A name in `routes` or `leadsTo` that isn't a
 * key there fails the type check, so renaming a screen means changing all three.
 */
export const booking = area({
  screens: {
    // The import stays inside the function, as calling it here would load the screen along with
    // this table. `then` picks the named export, because an entry must resolve to the component
    // and not to its module.
    BrpBookingStart: () => import('@/features/booking/screens/BrpBookingStart').then((m) => m.BrpBookingStart),
    // A stack with this screen also needs the calendar, the services and the value cards. The
    // calendar in turn brings `brp_booking`, and that brings `brp_user_terms`.
    BrpBookingOverviewScene: () =>
      import('@/features/booking/screens/BrpBookingOverviewScene').then((m) => m.BrpBookingOverviewScene),
    BrpBookingScene: () => import('@/features/booking/screens/BrpBookingScene').then((m) => m.BrpBookingScene),
    BrpBookingCalendarScene: () =>
      import('@/features/booking/screens/BrpBookingCalendarScene').then((m) => m.BrpBookingCalendarScene),
    // Opens the three narrower filters for gym, workout type and instructor. Those have no
    // `leadsTo` of their own, so the path ends there.
    BrpFilterScene: () => import('@/features/booking/screens/BrpFilterScene').then((m) => m.BrpFilterScene),
    BrpFilterGymScene: () => import('@/features/booking/screens/BrpFilterGymScene').then((m) => m.BrpFilterGymScene),
    BrpFilterWorkoutTypeScene: () =>
      import('@/features/booking/screens/BrpFilterWorkoutTypeScene').then((m) => m.BrpFilterWorkoutTypeScene),
    BrpFilterInstructorScene: () =>
      import('@/features/booking/screens/BrpFilterInstructorScene').then((m) => m.BrpFilterInstructorScene),
    BrpUserTermsScene: () => import('@/features/booking/screens/BrpUserTermsScene').then((m) => m.BrpUserTermsScene),
    // Starts the longest path: `brp_services` leads to `brp_service_time_finder`, then to
    // `brp_purchase_checkout`, and from there to the payment page or the service booking.
    BrpServiceProductsScene: () =>
      import('@/features/booking/screens/BrpServiceProductsScene').then((m) => m.BrpServiceProductsScene),
    // Goes straight to the checkout, without the time finder that services pass through.
    BrpValuecardProductsScene: () =>
      import('@/features/booking/screens/BrpValuecardProductsScene').then((m) => m.BrpValuecardProductsScene),
    BrpBookingServiceTimeFinder: () =>
      import('@/features/booking/screens/BrpBookingServiceTimeFinder').then((m) => m.BrpBookingServiceTimeFinder),
    // Reached from both the time finder and the value cards, so a change to its parameters
    // concerns both callers.
    BrpBookingPurchaseCheckout: () =>
      import('@/features/booking/screens/BrpBookingPurchaseCheckout').then((m) => m.BrpBookingPurchaseCheckout),
    BrpPaymentWebView: () => import('@/features/booking/screens/BrpPaymentWebView').then((m) => m.BrpPaymentWebView),
    BrpServiceBookingScene: () =>
      import('@/features/booking/screens/BrpServiceBookingScene').then((m) => m.BrpServiceBookingScene),
    // Shown by `fendrabookingsStart`, which is spelled unlike the `fendra_` routes around it.
    // Navigation goes by the route name, so the spelling matters.
    FendraBookingsScene: () =>
      import('@/features/booking/screens/FendraBookingsScene').then((m) => m.FendraBookingsScene),
    FendraBookingScene: () => import('@/features/booking/screens/FendraBookingScene').then((m) => m.FendraBookingScene),
    FendraMyBookingScene: () =>
      import('@/features/booking/screens/FendraMyBookingScene').then((m) => m.FendraMyBookingScene),
    // Leads to the same two routes as `FendraBookingsScene`, so a booking or the filter can be
    // opened from either within its own stack.
    FendraBookingCalendarScene: () =>
      import('@/features/booking/screens/FendraBookingCalendarScene').then((m) => m.FendraBookingCalendarScene),
    // Has the same shape as `BrpFilterScene`, but its three routes are the `fendra_` ones.
    FendraFilterScene: () => import('@/features/booking/screens/FendraFilterScene').then((m) => m.FendraFilterScene),
    FendraFilterGymScene: () =>
      import('@/features/booking/screens/FendraFilterGymScene').then((m) => m.FendraFilterGymScene),
    FendraFilterWorkoutTypeScene: () =>
      import('@/features/booking/screens/FendraFilterWorkoutTypeScene').then((m) => m.FendraFilterWorkoutTypeScene),
    FendraFilterInstructorScene: () =>
      import('@/features/booking/screens/FendraFilterInstructorScene').then((m) => m.FendraFilterInstructorScene),
    // Whether it is drawn as an overlay is decided by the `presentation` of its stack row, not by
    // this table.
    FendraBookingInfoLightbox: () =>
      import('@/features/booking/screens/FendraBookingInfoLightbox').then((m) => m.FendraBookingInfoLightbox),
  },
  routes: {
    brp_booking_start: 'BrpBookingStart',
    brp_booking_overview: 'BrpBookingOverviewScene',
    brp_booking: 'BrpBookingScene',
    brp_booking_calendar: 'BrpBookingCalendarScene',
    brp_filter: 'BrpFilterScene',
    brp_filter_gym: 'BrpFilterGymScene',
    brp_filter_workout_type: 'BrpFilterWorkoutTypeScene',
    brp_filter_instructor: 'BrpFilterInstructorScene',
    brp_user_terms: 'BrpUserTermsScene',
    brp_services: 'BrpServiceProductsScene',
    brp_valuecards: 'BrpValuecardProductsScene',
    brp_service_time_finder: 'BrpBookingServiceTimeFinder',
    brp_purchase_checkout: 'BrpBookingPurchaseCheckout',
    brp_payment_webview: 'BrpPaymentWebView',
    brp_service_booking: 'BrpServiceBookingScene',
    fendrabookingsStart: 'FendraBookingsScene',
    fendra_booking: 'FendraBookingScene',
    fendra_my_booking: 'FendraMyBookingScene',
    fendra_booking_calendar: 'FendraBookingCalendarScene',
    fendra_filter: 'FendraFilterScene',
    fendra_filter_gym: 'FendraFilterGymScene',
    fendra_filter_workout_type: 'FendraFilterWorkoutTypeScene',
    fendra_filter_instructor: 'FendraFilterInstructorScene',
    fendraBookingInfoLightbox: 'FendraBookingInfoLightbox',
  },
  leadsTo: {
    BrpBookingOverviewScene: ['brp_booking_calendar', 'brp_services', 'brp_valuecards'],
    BrpBookingCalendarScene: ['brp_booking', 'brp_filter'],
    BrpBookingScene: ['brp_user_terms'],
    BrpServiceProductsScene: ['brp_service_time_finder'],
    BrpValuecardProductsScene: ['brp_purchase_checkout'],
    BrpBookingServiceTimeFinder: ['brp_purchase_checkout'],
    BrpBookingPurchaseCheckout: ['brp_payment_webview', 'brp_service_booking'],
    FendraBookingsScene: ['fendra_booking', 'fendra_filter'],
    FendraBookingCalendarScene: ['fendra_booking', 'fendra_filter'],
    FendraFilterScene: ['fendra_filter_gym', 'fendra_filter_workout_type', 'fendra_filter_instructor'],
    BrpFilterScene: ['brp_filter_gym', 'brp_filter_workout_type', 'brp_filter_instructor'],
  },
});
