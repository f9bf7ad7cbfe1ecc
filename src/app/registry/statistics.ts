import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const statistics = area({
  screens: {
    StatisticsSettingsScene: () =>
      import('@/features/statistics/screens/StatisticsSettingsScene').then((m) => m.StatisticsSettingsScene),
    StatisticDetailsScene: notBuilt('StatisticDetailsScene'),
    TestValuesScene: notBuilt('TestValuesScene'),
    MeasurementDetailed: notBuilt('MeasurementDetailed'),
    RecentActivitiesScene: notBuilt('RecentActivitiesScene'),
  },
  routes: {
    statistics_settings: 'StatisticsSettingsScene',
    statisticDetailsScene: 'StatisticDetailsScene',
    testValues: 'TestValuesScene',
    measurementDetailed: 'MeasurementDetailed',
    recentActivitiesScene: 'RecentActivitiesScene',
  },
});
