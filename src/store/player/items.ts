import type {
  ExerciseData,
  LapData,
  RestEntry,
  VideoRecord,
  WorkoutExercise,
  WorkoutTemplate,
} from '@/api/workouts/records';
import { isRecord } from '@/lib/records';

/** A number, or the text as the member typed it. */
export type EnteredValue = number | string;

export type EnteredField = 'reps' | 'weight' | 'done_iterations';

export interface PlayedExerciseData extends Omit<ExerciseData, 'weight'> {
  /** Kilograms: as text outside a block, as a number inside one. */
  weight?: EnteredValue | null;
}

/** An exercise inside a timed lap, which is no step of its own. */
export interface LapExercise {
  type: 'exercise';
  data: PlayedExerciseData;
  exercise?: Partial<WorkoutExercise>;
  video?: VideoRecord | null;
  completed: boolean;
}

export interface ExerciseItem extends LapExercise {
  /** Counts the exercises and timed laps of the workout, from 0. */
  exerciseIndex: number;
  showSideBar?: boolean;
}

export interface RestItem extends RestEntry {
  completed: boolean;
  showSideBar?: boolean;
}

export interface TimedLapItem {
  type: 'timed_lap';
  exerciseIndex: number;
  /** The block's place in `workout_order`. */
  index: number;
  data: LapData;
  items: (LapExercise | RestItem)[];
  completed?: boolean;
}

export interface BlockItem extends Pick<LapData, 'title' | 'comment' | 'rules'> {
  type: 'block';
  /** Counts the blocks, from 0. */
  index: number;
}

export interface LapMarkerItem {
  type: 'lap';
  /** The round, from 0. */
  index: number;
  data: LapData;
}

export interface BlockEndItem {
  type: 'block_end';
  /** The block's place in `workout_order`. */
  index: number;
}

/** What can be selected and completed. */
export type PlayableItem = ExerciseItem | RestItem | TimedLapItem;

export type WorkoutPlayerItem = PlayableItem | BlockItem | LapMarkerItem | BlockEndItem;

export const isPlayable = (item: WorkoutPlayerItem | undefined): item is PlayableItem =>
  item?.type === 'exercise' || item?.type === 'rest' || item?.type === 'timed_lap';

export interface WorkoutFormat {
  workout: WorkoutPlayerItem[];
  selectedIndex?: number;
  totalNumberExercises: number;
}

/** A workout in progress. */
export interface ActiveWorkout extends WorkoutTemplate, WorkoutFormat {
  /** Tells it from every other, however often it is interrupted. */
  begunAt: number;
  isPlaying: boolean;
  videoModeActive: boolean;
  /** Moved forward on resume, so that an interruption does not count. */
  start_time_millis: number;
  /** The time spent up to the last completion of an item. */
  duration_millis?: number;
}

/** There is something to resume. One that is saved is only left over: its completion screen was closed from outside. */
export const isOngoing = (active: ActiveWorkout | undefined): active is ActiveWorkout =>
  !!active && !active.saved && active.workout.some((item) => isPlayable(item) && item.completed);

const isActiveWorkout = (saved: unknown) =>
  isRecord(saved) && Array.isArray(saved.workout) && saved.workout.every(isRecord);

/** Those of another build that still have their form. */
export const soundWorkouts = ({ activeWorkouts }: Readonly<Record<string, unknown>>): object => ({
  activeWorkouts: Object.fromEntries(
    Object.entries(isRecord(activeWorkouts) ? activeWorkouts : {}).filter(([, active]) => isActiveWorkout(active)),
  ),
});
