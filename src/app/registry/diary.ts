/*
 * Registers the diary in three tables: loaders by screen name, screen names by route, and the
 * routes that a screen opens in its own stack. A route resolves in two steps: notation gives
 * NotationContainer, and that name gives the loader. Calling the loader imports the module and
 * resolves to one named export, so building the tables fetches none of the screens.
 */
import * as routes from '../stacks/groups';
import { area } from './area';

export const diary = area({
  screens: {
    // Its leadsTo list mixes routes declared here, such as exercises, with routes of other areas,
    // such as product from shop and measurements from me. Renaming one of those there means
    // changing the list here as well.
    NotationContainer: () => import('@/features/diary/screens/NotationContainer').then((m) => m.NotationContainer),
    PerformedExercises: () => import('@/features/diary/screens/PerformedExercises').then((m) => m.PerformedExercises),
    // Its route is torvaneAppNotation, so the route name can't be worked out from the screen name.
    TorvaneNotationScene: () =>
      import('@/features/diary/screens/TorvaneNotationScene').then((m) => m.TorvaneNotationScene),
    // This and the four edit scenes after it have no leadsTo entry, so the lookup gives an empty
    // list for them.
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
    // It opens the shared diary routes plus comments and boosts, while the planned and missed
    // lists take the shared array as it stands. A change to that array therefore reaches all three
    // lists.
    ActivityList: () => import('@/features/diary/screens/ActivityList').then((m) => m.ActivityList),
    PlannedActivityList: () =>
      import('@/features/diary/screens/PlannedActivityList').then((m) => m.PlannedActivityList),
    MissedActivityList: () => import('@/features/diary/screens/MissedActivityList').then((m) => m.MissedActivityList),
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
  leadsTo: {
    NotationContainer: [
      'exercises',
      'comments',
      'boosts',
      'friend',
      'workout',
      'survey',
      'product',
      'active_program',
      'statisticDetailsScene',
      'measurements',
      'measurementDetails',
    ],
    TorvaneNotationScene: ['comments', 'boosts', 'friend'],
    ActivityList: [...routes.diary, 'comments', 'boosts'],
    PlannedActivityList: routes.diary,
    MissedActivityList: routes.diary,
  },
});
