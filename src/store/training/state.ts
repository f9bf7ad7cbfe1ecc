import type { ActivityIcon, ActivityType, BurnLevel } from '@/api/diary/catalogueRecords';
import type { DiaryDay, NotationRecord } from '@/api/diary/records';
import type { ExecutionType, WorkoutTemplate } from '@/api/workouts/records';
import type { Day } from '@/lib/days';
import { isRecord } from '@/lib/records';
import type { SavedSlice } from '../types';
import type { CalendarDate, Span } from './calendarDates';
import type { ExerciseRow } from './pickerLists';

/** The workout that is being logged, planned or made a template. A save sends all of it. */
export interface CurrentWorkout extends WorkoutTemplate {
  icon_id?: number;
  /** Whether to keep it as a template too, once it is saved. */
  saveAsTemplate?: boolean;
  /** For the title of the next block that is added; 1 when absent. */
  blockNamingNumber?: number;
}

const atRest = {
  videoIsPlaying: false,
  /** The current workout as it was at first. */
  openedWorkout: null as CurrentWorkout | null,
};

export const initialTrainingState = {
  ...atRest,
  /** The days of the strip. */
  dates: [] as CalendarDate[],
  todayIndex: undefined as number | undefined,
  /** The months whose counts the month view has loaded. */
  months: undefined as Span | undefined,
  /** Read it with `selectChosenDay`: it holds only until the day is over on which it was chosen. */
  selectedDate: undefined as Day | undefined,
  selectedOn: undefined as Day | undefined,
  /** Asks the day strips to return to today. */
  setToToday: false,
  diary: {} as Record<Day, DiaryDay>,
  calendarNotations: {} as Record<Day, NotationRecord[]>,

  activityTypes: { recent: [] as ActivityType[], alphabetical: [] as ActivityType[] },
  strengthExercises: [] as ExerciseRow[],
  muscleGroups: [] as string[],
  muscleGroupsExpanded: false,
  burnLevels: [] as BurnLevel[],
  icons: [] as ActivityIcon[],

  currentWorkout: null as CurrentWorkout | null,
  /** Grows with each new current workout, so that a late reply clears only its own. */
  draftNumber: 0,
  /** How the next new exercise is counted. */
  exerciseLoggerMode: 'reps' as ExecutionType,
};

export type TrainingState = typeof initialTrainingState;

export const soundDraft = ({ currentWorkout }: Readonly<Record<string, unknown>>): object =>
  isRecord(currentWorkout) ? { currentWorkout } : {};

export const savedTraining: SavedSlice = { atRest, outlives: soundDraft };
