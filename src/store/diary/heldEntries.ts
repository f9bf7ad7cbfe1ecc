import type { NotationRecord } from '@/api/diary/records';
import type { RootState } from '../types';

/** The diary's entries that the member can know of, in whichever list they are shown. */
export const heldEntries = ({ home, training }: RootState): NotationRecord[] => [
  ...home.activities,
  ...home.latestActivities,
  ...home.recentActivities,
  ...Object.values(training.calendarNotations).flat(),
];
