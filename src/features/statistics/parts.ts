import { notBuilt } from '@/lib/notBuilt';

// What other areas show of statistics.

export const StatisticsScene = notBuilt('StatisticsScene');
