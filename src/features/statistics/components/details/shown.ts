import type { PeriodRange } from '@/api/statistics/records';
import type { PeriodView } from '../../periods';

/** What a tab of a statistic shows. */
export interface Shown extends PeriodView {
  range: PeriodRange;
  /** False while another screen lies on top, where the member may change what is shown. */
  inView: boolean;
}
