/*
 * Types the statistics screens and the results of tests.
 */
import type { TestNotation } from '@/api/diary/records';
import type { StatisticKey } from '@/resources/__base/config';
import { route, type WithTopTabs } from '../route';

/**
 * The `key` of `statisticDetailsScene` is a parameter that picks the statistic, not the route key
 * by which React Navigation tells open screens apart.
 */
export const statisticsRoutes = {
  statistics_settings: route(),
  recentActivitiesScene: route(),
  statisticDetailsScene: route<WithTopTabs & { title: string; key: StatisticKey }>(),
  testValues: route<{ test: TestNotation }>(),
  measurementDetailed: route<{ title: string }>(),
};
