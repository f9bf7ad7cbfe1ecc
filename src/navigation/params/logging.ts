import type { ExerciseEntry } from '@/api/workouts/records';
import type { Day } from '@/lib/days';
import { route } from '../route';
import type { RouteName } from '../types';

// Parameters that hold a `RouteName` must be named interfaces: written inline, the type would refer to itself.

/** Where Fendra ends up after an activity has been saved. It counts only with `params`. */
export interface ReturnRoute {
  screen: RouteName;
  params?: object;
}

interface Chooser {
  date?: Day;
  returnRoute?: ReturnRoute;
}

interface SelectActivityParams extends Chooser {
  status?: string;
  typeFilter?: string;
  callback?: (activity: object) => void;
}

interface LogActivityParams {
  editMode?: boolean;
  callback?: () => void;
  returnRoute?: ReturnRoute;
}

interface Logger {
  activity?: object;
  callback?: () => void;
}

export const loggingRoutes = {
  selectActivity: route<SelectActivityParams | undefined>(),
  logActivity: route<LogActivityParams | undefined>(),
  createActivity: route<{ callback?: (activity: object) => void } | undefined>(),
  logExercises: route<{ workout?: object } | undefined>(),
  selectExercise: route<{ callback: (exercise: ExerciseEntry) => void }>(),
  editStrengthExercise: route<{ exercise?: object; exerciseTemplate?: object; callback: (exercise: object) => void }>(),
  imageNotation: route<{ editedNotation?: object; date?: Day; callback?: () => void } | undefined>(),
  selectTorvaneActivity: route<Chooser | undefined>(),
  logTorvaneActivity: route<Logger>(),
  selectMorvantaActivity: route<Chooser | undefined>(),
  logMorvantaActivity: route<Logger>(),
};
