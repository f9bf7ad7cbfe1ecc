/*
 * Names two components with the props their users must pass, and takes what notBuilt returns for
 * each name as the component.
 */
import type { ComponentType, ReactNode } from 'react';
import type { Participation } from '@/api/fendra/bookingRecords';
import { notBuilt } from '@/lib/notBuilt';

// What other areas show of the gyms.

export const FendraBookingsProvider: ComponentType<{ children: ReactNode }> = notBuilt('FendraBookingsProvider');
export const FendraMyBookingCardListItem: ComponentType<{
  booking: Participation;
  index: number;
  useBorder: boolean;
}> = notBuilt('FendraMyBookingCardListItem');
