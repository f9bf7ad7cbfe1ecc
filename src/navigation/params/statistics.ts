import { route } from '../route';

export const statisticsRoutes = {
  statistics_settings: route(),
  recentActivitiesScene: route(),
  statisticDetailsScene: route<object>(),
  testValues: route<object>(),
  measurementDetailed: route<object>(),
};
