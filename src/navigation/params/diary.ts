import type { Day } from '@/lib/days';
import { type InModal, route } from '../route';

/** An entry as a list hands it over; a notification knows only its id. */
interface NotationReference {
  type: string;
  data: object;
  user?: object;
}

interface Editor {
  date?: Day;
  editedNotation?: object;
  callback?: () => void;
}

export const diaryRoutes = {
  notation: route<
    InModal & {
      notation: NotationReference;
      selectedDate?: Day;
      callerName?: string;
      editMode?: boolean;
      refreshSource?: () => void;
    }
  >(),
  exercises: route<object>(),
  torvaneAppNotation: route<object>(),
  weightNotation: route<Editor | undefined>(),
  stepsNotation: route<Editor | undefined>(),
  formNotation: route<Editor | undefined>(),
  injuryNotation: route<Editor | undefined>(),
  rankNotation: route<Editor | undefined>(),
  activities: route(),
  planned_activities: route(),
  missed_activities: route(),
};
