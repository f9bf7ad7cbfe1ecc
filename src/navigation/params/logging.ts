import type { NotationRecord } from '@/api/diary/records';
import type { ActivityType, StrengthExercise } from '@/api/logging/catalogueRecords';
import type { TorvaneDraft } from '@/api/logging/torvaneRecords';
import type { ExerciseEntry, WorkoutTemplate } from '@/api/workouts/records';
import type { Day } from '@/lib/days';
import { type Nested, route } from '../route';

/** Where Fendra ends up after an activity has been saved. It counts only with `params`. */
export interface ReturnRoute {
  screen: 'fendramytraining';
  params?: Nested;
}

interface Chooser {
  date?: Day;
  returnRoute?: ReturnRoute;
}

interface SelectActivityParams extends Chooser {
  status?: 'performed' | 'planned';
  typeFilter?: ActivityType['type'];
  /** Gets the picked type, in place of a workout being started. */
  callback?: (activity: ActivityType) => void;
}

/** After a successful save, also when the member has left the editor. Only the update of a template hands over the record. */
export type OnEdited = (template: WorkoutTemplate | undefined, hasLeft: boolean) => void;

interface LogActivityParams {
  editMode?: boolean;
  callback?: OnEdited;
  returnRoute?: ReturnRoute;
}

interface Logger {
  activity?: TorvaneDraft;
  date?: Day;
  header_url?: string;
  /** After a successful save, with the values as the screen held them. */
  callback?: (activity: TorvaneDraft) => void;
}

interface ExerciseAnswer {
  callback: (exercise: ExerciseEntry) => void;
}

export const loggingRoutes = {
  selectActivity: route<SelectActivityParams | undefined>(),
  logActivity: route<LogActivityParams | undefined>(),
  createActivity: route<{ callback?: (activity: ActivityType) => void } | undefined>(),
  logExercises: route(),
  selectExercise: route<ExerciseAnswer>(),
  editStrengthExercise: route<
    ExerciseAnswer & ({ exercise: ExerciseEntry } | { exerciseTemplate: StrengthExercise })
  >(),
  imageNotation: route<(Chooser & { editedNotation?: NotationRecord<'image'>; callback?: () => void }) | undefined>(),
  selectTorvaneActivity: route<Chooser | undefined>(),
  logTorvaneActivity: route<Logger>(),
  selectMorvantaActivity: route<Chooser | undefined>(),
  logMorvantaActivity: route<Logger>(),
};
