/*
 * Gives `area` the loaders, route names and onward routes of the booking, filter, membership,
 * payment and receipt screens. A route is resolved in two steps: its name gives a screen name, and
 * that gives the loader which imports the module. Renaming a screen therefore means changing its
 * loader's key, the value in `routes` and any key in `leadsTo` together.
 */
import { area } from './area';

/** The member area of a studio. No edition opens it; the tour does. */
export const studio = area({
  screens: {
    VdlBookingScene: () => import('@/features/studio/screens/VdlBookingScene').then((m) => m.VdlBookingScene),
    VdlBookingCalendarScene: () =>
      import('@/features/studio/screens/VdlBookingCalendarScene').then((m) => m.VdlBookingCalendarScene),
    // The filters are reached in steps: `VdlBookingCalendarScene` leads to `vdl_filter`, which is
    // this screen, and this one leads to the three filters for gym, workout type and instructor.
    VdlFilterScene: () => import('@/features/studio/screens/VdlFilterScene').then((m) => m.VdlFilterScene),
    VdlFilterGymScene: () => import('@/features/studio/screens/VdlFilterGymScene').then((m) => m.VdlFilterGymScene),
    VdlFilterWorkoutTypeScene: () =>
      import('@/features/studio/screens/VdlFilterWorkoutTypeScene').then((m) => m.VdlFilterWorkoutTypeScene),
    VdlFilterInstructorScene: () =>
      import('@/features/studio/screens/VdlFilterInstructorScene').then((m) => m.VdlFilterInstructorScene),
    // No entry in `leadsTo` names its route, as the root stacks hold it as an overlay for the main
    // and generic routers.
    VdlBookingInfoLightbox: () =>
      import('@/features/studio/screens/VdlBookingInfoLightbox').then((m) => m.VdlBookingInfoLightbox),
    VdlMemberScene: () => import('@/features/studio/screens/VdlMemberScene').then((m) => m.VdlMemberScene),
    VdlAgreementScene: () => import('@/features/studio/screens/VdlAgreementScene').then((m) => m.VdlAgreementScene),
    VdlAgreementPeriodScene: () =>
      import('@/features/studio/screens/VdlAgreementPeriodScene').then((m) => m.VdlAgreementPeriodScene),
    VdlPaymentScene: () => import('@/features/studio/screens/VdlPaymentScene').then((m) => m.VdlPaymentScene),
    VdlReceiptsScene: () => import('@/features/studio/screens/VdlReceiptsScene').then((m) => m.VdlReceiptsScene),
    // Its route is `vdlHomeGym`, the one name here that does not follow from the screen's own.
    VdlGymScene: () => import('@/features/studio/screens/VdlGymScene').then((m) => m.VdlGymScene),
    VdlSendReceiptsScene: () =>
      import('@/features/studio/screens/VdlSendReceiptsScene').then((m) => m.VdlSendReceiptsScene),
  },
  routes: {
    vdl_booking: 'VdlBookingScene',
    vdl_booking_calendar: 'VdlBookingCalendarScene',
    vdl_filter: 'VdlFilterScene',
    vdl_filter_gym: 'VdlFilterGymScene',
    vdl_filter_workout_type: 'VdlFilterWorkoutTypeScene',
    vdl_filter_instructor: 'VdlFilterInstructorScene',
    vdl_booking_info_lightbox: 'VdlBookingInfoLightbox',
    vdlMember: 'VdlMemberScene',
    vdlAgreement: 'VdlAgreementScene',
    vdlAgreementPeriod: 'VdlAgreementPeriodScene',
    vdlPayment: 'VdlPaymentScene',
    vdlReceipts: 'VdlReceiptsScene',
    vdlHomeGym: 'VdlGymScene',
    vdlSendReceipts: 'VdlSendReceiptsScene',
  },
  leadsTo: {
    VdlMemberScene: ['vdlHomeGym', 'vdlAgreement', 'vdlAgreementPeriod', 'vdlPayment'],
    VdlReceiptsScene: ['vdlSendReceipts'],
    VdlBookingCalendarScene: ['vdl_booking', 'vdl_filter'],
    VdlFilterScene: ['vdl_filter_gym', 'vdl_filter_workout_type', 'vdl_filter_instructor'],
  },
});
