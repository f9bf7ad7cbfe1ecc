/*
 * Declares the personal screens: profile overview, statistics, measurements, health results and
 * connections. MeScene is the hub and opens statsScene, gamification and the shared diary routes,
 * which are imported here under the name groups. Connections leads to the details of one
 * connection, and an InBody measurement leads back into the diary.
 */
import * as groups from '../stacks/groups';
import { area } from './area';

export const me = area({
  screens: {
    // Two routes, meScene and me, show this screen. Other areas rely on the short one:
    // OnboardingStartScene lists me as the place to go next.
    MeScene: () => import('@/features/me/screens/MeScene').then((m) => m.MeScene),
    StatsScene: () => import('@/features/me/screens/StatsScene').then((m) => m.StatsScene),
    Measurements: () => import('@/features/me/screens/Measurements').then((m) => m.Measurements),
    // The route is measurementDetails, in the plural, while the screen name is singular.
    // NotationContainer in diary lists this route.
    MeasurementDetailScene: () =>
      import('@/features/me/screens/MeasurementDetailScene').then((m) => m.MeasurementDetailScene),
    ExerciseStatsScene: () => import('@/features/me/screens/ExerciseStatsScene').then((m) => m.ExerciseStatsScene),
    // Opens notation, which the diary area declares, so this screen depends on that route keeping
    // its name.
    InbodyMeasurementScene: () =>
      import('@/features/me/screens/InbodyMeasurementScene').then((m) => m.InbodyMeasurementScene),
    HealthResults: () => import('@/features/me/screens/HealthResults').then((m) => m.HealthResults),
    // ProfileSettingsScene in settings opens this through the route connections, and from here
    // connectionDetails opens ConnectionDetails.
    Connections: () => import('@/features/me/screens/Connections').then((m) => m.Connections),
    ConnectionDetails: () => import('@/features/me/screens/ConnectionDetails').then((m) => m.ConnectionDetails),
    GymConnectionView: () => import('@/features/me/screens/GymConnectionView').then((m) => m.GymConnectionView),
  },
  routes: {
    meScene: 'MeScene',
    me: 'MeScene',
    statsScene: 'StatsScene',
    measurements: 'Measurements',
    measurementDetails: 'MeasurementDetailScene',
    exerciseStats: 'ExerciseStatsScene',
    inbodyMeasurement: 'InbodyMeasurementScene',
    healthResults: 'HealthResults',
    connections: 'Connections',
    connectionDetails: 'ConnectionDetails',
    gym_connection: 'GymConnectionView',
  },
  leadsTo: {
    MeScene: ['statsScene', 'gamification', ...groups.diary],
    Connections: ['connectionDetails'],
    InbodyMeasurementScene: ['notation'],
  },
});
