import { lazyPart } from '@/ui/lazyPart';

// What other areas show of statistics.

export const StatisticsScene = lazyPart(() => import('./components/StatisticsScene').then((m) => m.StatisticsScene), {
  isPage: true,
});
