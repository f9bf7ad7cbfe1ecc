import type { PeriodRange } from '@/api/statistics/records';
import type { PeriodView } from '../../periods';

/** What a tab of a statistic shows. */
export interface Shown extends PeriodView {
  range: PeriodRange;
}
