import type { ActivityIcon, ActivityType, BurnLevel } from '@/api/logging/catalogueRecords';
import type { ExecutionType, WorkoutTemplate } from '@/api/workouts/records';
import { isRecord } from '@/lib/records';
import type { SavedSlice } from '../types';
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

export const initialLoggingState = {
  ...atRest,
  activityTypes: { recent: [] as ActivityType[], alphabetical: [] as ActivityType[] },
  strengthExercises: [] as ExerciseRow[],
  muscleGroups: [] as string[],
  muscleGroupsExpanded: false,
  burnLevels: [] as BurnLevel[],
  icons: [] as ActivityIcon[],

  currentWorkout: null as CurrentWorkout | null,
  /** Grows with each new current workout, so that a late reply clears only its own. No number comes twice. */
  draftNumber: 0,
  /** How the next new exercise is counted. */
  exerciseLoggerMode: 'reps' as ExecutionType,
};

export const soundDraft = ({ currentWorkout }: Readonly<Record<string, unknown>>): object =>
  isRecord(currentWorkout) ? { currentWorkout } : {};

export const savedTraining: SavedSlice = {
  atRest,
  outlives: (saved) => ({
    ...soundDraft(saved),
    ...(typeof saved.draftNumber === 'number' && { draftNumber: saved.draftNumber }),
  }),
};
