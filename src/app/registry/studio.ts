import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

/** The member area of a studio. No edition opens it; the tour does. */
export const studio = area({
  screens: {
    VdlBookingScene: notBuilt('VdlBookingScene'),
    VdlBookingCalendarScene: notBuilt('VdlBookingCalendarScene'),
    VdlFilterScene: notBuilt('VdlFilterScene'),
    VdlFilterGymScene: notBuilt('VdlFilterGymScene'),
    VdlFilterWorkoutTypeScene: notBuilt('VdlFilterWorkoutTypeScene'),
    VdlFilterInstructorScene: notBuilt('VdlFilterInstructorScene'),
    VdlBookingInfoLightbox: notBuilt('VdlBookingInfoLightbox'),
    VdlMemberScene: () => import('@/features/studio/screens/VdlMemberScene').then((m) => m.VdlMemberScene),
    VdlAgreementScene: () => import('@/features/studio/screens/VdlAgreementScene').then((m) => m.VdlAgreementScene),
    VdlAgreementPeriodScene: () =>
      import('@/features/studio/screens/VdlAgreementPeriodScene').then((m) => m.VdlAgreementPeriodScene),
    VdlPaymentScene: () => import('@/features/studio/screens/VdlPaymentScene').then((m) => m.VdlPaymentScene),
    VdlReceiptsScene: () => import('@/features/studio/screens/VdlReceiptsScene').then((m) => m.VdlReceiptsScene),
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
  },
});
