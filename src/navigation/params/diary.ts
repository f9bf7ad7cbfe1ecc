import type { TorvaneData, WorkoutData } from '@/api/diary/records';
import type { SocialUser } from '@/api/social/records';
import type { Day } from '@/lib/days';
import { type Id, type InModal, route } from '../route';
import type { ReturnRoute } from './logging';

/** An entry as a list hands it over; a notification knows only its id. */
interface NotationReference {
  type: string;
  data: { id?: Id; isKnowledge?: boolean };
  user?: Partial<SocialUser>;
}

export interface Editor {
  /** The entry to change. Without one, an entry is added. */
  id?: Id | null;
  /** The day of either. */
  date?: Day;
  /** After a successful save. */
  callback?: () => void;
  returnRoute?: ReturnRoute;
}

export const diaryRoutes = {
  notation: route<
    InModal & {
      notation: NotationReference;
      selectedDate?: Day;
      callerName?: string;
      editMode?: boolean;
      refreshSource?: () => void;
      /** Once the member has deleted the entry. */
      onDeleted?: () => void;
    }
  >(),
  exercises: route<{ exercises?: WorkoutData['strength_exercises']; workoutOrder?: WorkoutData['workout_order'] }>(),
  torvaneAppNotation: route<{ notation?: TorvaneData } | undefined>(),
  weightNotation: route<Editor | undefined>(),
  stepsNotation: route<Editor | undefined>(),
  formNotation: route<Editor | undefined>(),
  injuryNotation: route<Editor | undefined>(),
  rankNotation: route<Editor | undefined>(),
  activities: route(),
  planned_activities: route(),
  missed_activities: route(),
};
