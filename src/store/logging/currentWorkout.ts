import type { ExecutionType, ExerciseEntry, RestEntry } from '@/api/workouts/records';
import type { SyncThunk } from '../types';
import {
  CLEAR_CURRENT_WORKOUT,
  SET_EXERCISE_LOGGER_MODE,
  UPDATE_CURRENT_WORKOUT,
  VIDEO_STATE_CHANGED,
} from './reducer';
import type { CurrentWorkout } from './state';

/**
 * A loaded workout names its exercises only by id. The editor wants each item's name and video, and both titles. Whether to
 * make a template too is asked anew each time, though older entries still say that one was made.
 */
export function forEditing({ saveAsTemplate: _, ...workout }: CurrentWorkout): CurrentWorkout {
  function named(item: ExerciseEntry | RestEntry): ExerciseEntry | RestEntry {
    if (item.type !== 'exercise') return item;
    const exercise = workout.strength_exercises?.find(({ id }) => id === item.data.exercise_id);
    return exercise ? { ...item, video: exercise.video, data: { ...item.data, name: exercise.name } } : item;
  }
  const title = workout.title || workout.template_name;
  const workout_order = workout.workout_order?.map((item) =>
    item.type === 'lap'
      ? { ...item, data: { ...item.data, lap_order: (item.data.lap_order ?? []).map(named) } }
      : named(item),
  );
  return { ...workout, title, template_name: title, workout_order };
}

/** Lays the fields over the current workout. Lists are replaced whole. */
export const updateCurrentWorkout = (fields: CurrentWorkout) => UPDATE_CURRENT_WORKOUT({ workout: fields });

export const clearCurrentWorkout = () => CLEAR_CURRENT_WORKOUT({});

export const setWorkoutAsCurrent =
  (workout: CurrentWorkout): SyncThunk =>
  (dispatch) => {
    dispatch(clearCurrentWorkout());
    dispatch(updateCurrentWorkout(forEditing(workout)));
  };

export const setCurrentVideoPlayingState = (isPlaying: boolean) => VIDEO_STATE_CHANGED({ isPlaying });

export const setExerciseLoggerLastMode = (mode: ExecutionType) => SET_EXERCISE_LOGGER_MODE({ mode });
