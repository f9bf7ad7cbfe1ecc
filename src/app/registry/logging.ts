/*
 * Declares the screens for choosing an activity, logging it and editing its exercises. No screen
 * here has a leadsTo list, so the lookup answers with an empty one and their routes have to be
 * placed in a stack by other means. Two pairs of brand names share the same loaders, which keeps
 * separate routes for what is one component each.
 */
import { area } from './area';

/**
 * Serves both SelectTorvaneActivityScene and SelectMorvantaActivityScene. The two names resolve to
 * the same component, so a change to that screen shows under both routes.
 */
const selectOwn = () =>
  import('@/features/logging/screens/SelectOwnActivityScene').then((m) => m.SelectOwnActivityScene);
/**
 * The logging counterpart, used for LogTorvaneActivityScene and LogMorvantaActivityScene. To give
 * one of them its own screen, replace its entry in the table rather than editing this helper.
 */
const logOwn = () => import('@/features/logging/screens/LogOwnActivityScene').then((m) => m.LogOwnActivityScene);

export const logging = area({
  screens: {
    SelectActivityScene: () =>
      import('@/features/logging/screens/SelectActivityScene').then((m) => m.SelectActivityScene),
    LogActivityScene: () => import('@/features/logging/screens/LogActivityScene').then((m) => m.LogActivityScene),
    CreateActivityScene: () =>
      import('@/features/logging/screens/CreateActivityScene').then((m) => m.CreateActivityScene),
    LogExercisesScene: () => import('@/features/logging/screens/LogExercisesScene').then((m) => m.LogExercisesScene),
    SelectExerciseScene: () =>
      import('@/features/logging/screens/SelectExerciseScene').then((m) => m.SelectExerciseScene),
    EditStrengthExerciseScene: () =>
      import('@/features/logging/screens/EditStrengthExerciseScene').then((m) => m.EditStrengthExerciseScene),
    // Registered with logging although the other notation edit scenes belong to diary; its route
    // is imageNotation.
    ImageNotationEditScene: () =>
      import('@/features/logging/screens/ImageNotationEditScene').then((m) => m.ImageNotationEditScene),
    SelectTorvaneActivityScene: selectOwn,
    LogTorvaneActivityScene: logOwn,
    SelectMorvantaActivityScene: selectOwn,
    LogMorvantaActivityScene: logOwn,
  },
  routes: {
    selectActivity: 'SelectActivityScene',
    logActivity: 'LogActivityScene',
    createActivity: 'CreateActivityScene',
    logExercises: 'LogExercisesScene',
    selectExercise: 'SelectExerciseScene',
    editStrengthExercise: 'EditStrengthExerciseScene',
    imageNotation: 'ImageNotationEditScene',
    selectTorvaneActivity: 'SelectTorvaneActivityScene',
    logTorvaneActivity: 'LogTorvaneActivityScene',
    selectMorvantaActivity: 'SelectMorvantaActivityScene',
    logMorvantaActivity: 'LogMorvantaActivityScene',
  },
});
