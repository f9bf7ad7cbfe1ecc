import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const diary = area({
  screens: {
    NotationContainer: notBuilt('NotationContainer'),
    PerformedExercises: notBuilt('PerformedExercises'),
    TorvaneNotationScene: notBuilt('TorvaneNotationScene'),
    WeightNotationEditScene: () =>
      import('@/features/diary/screens/WeightNotationEditScene').then((m) => m.WeightNotationEditScene),
    StepsNotationEditScene: () =>
      import('@/features/diary/screens/StepsNotationEditScene').then((m) => m.StepsNotationEditScene),
    FormNotationEditScene: () =>
      import('@/features/diary/screens/FormNotationEditScene').then((m) => m.FormNotationEditScene),
    InjuryNotationEditScene: () =>
      import('@/features/diary/screens/InjuryNotationEditScene').then((m) => m.InjuryNotationEditScene),
    RankNotationEditScene: () =>
      import('@/features/diary/screens/RankNotationEditScene').then((m) => m.RankNotationEditScene),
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
