import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const me = area({
  screens: {
    MeScene: notBuilt('MeScene'),
    StatsScene: notBuilt('StatsScene'),
    Measurements: notBuilt('Measurements'),
    MeasurementDetailScene: notBuilt('MeasurementDetailScene'),
    ExerciseStatsScene: notBuilt('ExerciseStatsScene'),
    InbodyMeasurementScene: notBuilt('InbodyMeasurementScene'),
    HealthResultsScene: notBuilt('HealthResultsScene'),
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
    healthResults: 'HealthResultsScene',
    connections: 'Connections',
    connectionDetails: 'ConnectionDetails',
    gym_connection: 'GymConnectionView',
  },
  leadsTo: {
    StatsScene: ['statisticDetailsScene', 'testValues', 'measurementDetails'],
    Connections: ['connectionDetails'],
  },
});
