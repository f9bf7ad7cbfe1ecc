import { addDays, today } from '@/lib/days';
import type { TourRow } from '../types';

export const studio: TourRow[] = [
  { name: 'studio-member', edition: 'pelno', route: 'vdlMember', shows: 'Card access' },
  { name: 'studio-memberships', edition: 'pelno', route: 'vdlAgreement', shows: 'Daytime' },
  { name: 'studio-periods', edition: 'pelno', route: 'vdlAgreementPeriod', shows: '24 months' },
  { name: 'studio-payment', edition: 'pelno', route: 'vdlPayment', shows: 'Invoice' },
  { name: 'studio-gyms', edition: 'pelno', route: 'vdlHomeGym', shows: 'Björkhagen' },
  { name: 'studio-receipts', edition: 'pelno', route: 'vdlReceipts', shows: 'Towels for a month' },
  {
    name: 'studio-send-receipts',
    edition: 'pelno',
    route: 'vdlSendReceipts',
    params: { fromDate: addDays(today(), -31), toDate: today() },
    shows: 'Send receipts',
  },
];
