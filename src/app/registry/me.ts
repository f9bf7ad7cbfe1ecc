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
    Connections: notBuilt('Connections'),
    ConnectionDetails: notBuilt('ConnectionDetails'),
    GymConnectionView: notBuilt('GymConnectionView'),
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
    Connections: ['connectionDetails', 'gym_connection'],
  },
});
