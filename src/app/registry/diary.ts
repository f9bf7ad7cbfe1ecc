import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const diary = area({
  screens: {
    NotationContainer: notBuilt('NotationContainer'),
    PerformedExercises: notBuilt('PerformedExercises'),
    TorvaneNotationScene: notBuilt('TorvaneNotationScene'),
    WeightNotationEditScene: notBuilt('WeightNotationEditScene'),
    StepsNotationEditScene: notBuilt('StepsNotationEditScene'),
    FormNotationEditScene: notBuilt('FormNotationEditScene'),
    InjuryNotationEditScene: notBuilt('InjuryNotationEditScene'),
    RankNotationEditScene: notBuilt('RankNotationEditScene'),
    ActivityList: notBuilt('ActivityList'),
    PlannedActivityList: notBuilt('PlannedActivityList'),
    MissedActivityList: notBuilt('MissedActivityList'),
  },
  routes: {
    notation: 'NotationContainer',
    exercises: 'PerformedExercises',
    torvaneAppNotation: 'TorvaneNotationScene',
    weightNotation: 'WeightNotationEditScene',
    stepsNotation: 'StepsNotationEditScene',
    formNotation: 'FormNotationEditScene',
    injuryNotation: 'InjuryNotationEditScene',
    rankNotation: 'RankNotationEditScene',
    activities: 'ActivityList',
    planned_activities: 'PlannedActivityList',
    missed_activities: 'MissedActivityList',
  },
});
