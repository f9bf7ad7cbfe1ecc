import type { StatisticKey } from '@/resources/__base/config';
import { route, type WithTopTabs } from '../route';

export const statisticsRoutes = {
  statistics_settings: route(),
  recentActivitiesScene: route(),
  statisticDetailsScene: route<WithTopTabs & { title: string; key: StatisticKey }>(),
  testValues: route<object>(),
  measurementDetailed: route<{ title: string }>(),
};
