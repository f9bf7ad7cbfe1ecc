import type { NotationRecord } from '@/api/diary/records';
import type { Day } from '@/lib/days';
import type { CardVariant } from './cardLooks';

export interface SummaryCardProps {
  activity: NotationRecord;
  displayDates?: boolean;
  /** Reloads a list that does not follow the diary by itself, after a delete. */
  doRefresh?: () => void;
}

export interface CardProps extends SummaryCardProps {
  variant: CardVariant;
  /** The day that the list shows. An injury counts its days up to it. */
  selectedDate?: Day;
  /** The score in a company challenge, in place of the calories. */
  showScore?: boolean;
  isRaised?: boolean;
  /** Of the figures, only the duration. */
  hideDetails?: boolean;
}
