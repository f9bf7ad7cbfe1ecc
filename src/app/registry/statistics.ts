/*
 * Describes the statistics screens to `area` as lazy loaders, with the routes that name them and
 * the routes they lead on to. The diary's routes come from the shared group, so a route added
 * there reaches both the details and the recent activities without a change here.
 */
import * as groups from '../stacks/groups';
import { area } from './area';

export const statistics = area({
  screens: {
    StatisticsSettingsScene: () =>
      import('@/features/statistics/screens/StatisticsSettingsScene').then((m) => m.StatisticsSettingsScene),
    StatisticDetailsScene: () =>
      import('@/features/statistics/screens/StatisticDetailsScene').then((m) => m.StatisticDetailsScene),
    TestValuesScene: () => import('@/features/statistics/screens/TestValuesScene').then((m) => m.TestValuesScene),
    // Its route is `measurementDetailed`. The `measurementDetails` that `TestValuesScene` leads to
    // is another name, and not a key of this table.
    MeasurementDetailed: () =>
      import('@/features/statistics/screens/MeasurementDetailed').then((m) => m.MeasurementDetailed),
    RecentActivitiesScene: () =>
      import('@/features/statistics/screens/RecentActivitiesScene').then((m) => m.RecentActivitiesScene),
  },
  routes: {
    statistics_settings: 'StatisticsSettingsScene',
    statisticDetailsScene: 'StatisticDetailsScene',
    testValues: 'TestValuesScene',
    measurementDetailed: 'MeasurementDetailed',
    recentActivitiesScene: 'RecentActivitiesScene',
  },
  leadsTo: {
    StatisticDetailsScene: [...groups.diary, 'testValues'],
    RecentActivitiesScene: groups.diary,
    TestValuesScene: ['measurementDetails'],
  },
});
