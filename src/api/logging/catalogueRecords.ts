import { maybe, type Shape } from '../shape';
import { type WorkoutExercise, type WorkoutType, workoutExerciseShape } from '../workouts/records';

/** Decides what is logged: sets for "strength", machine rows for "cardiogym", else time and distance. */
export type ActivityKind = WorkoutType;

export interface ActivityType {
  /** The service's own strength training may have none. */
  id?: number;
  name: string;
  type: ActivityKind;
  icon_id: number;
  is_recent?: boolean;
}

export const activityTypeShape: Shape<ActivityType> = { id: maybe('id'), name: 'text' };

export interface StrengthExercise extends WorkoutExercise {
  /** The muscle group, as the catalogue names it. A saved workout names it in `group`. */
  group_name?: string;
  group?: { name: string };
}

export const strengthExerciseShape: Shape<StrengthExercise> = { ...workoutExerciseShape, id: 'id', name: 'text' };

export interface BurnLevel {
  id: number;
  name: string;
}

export const burnLevelShape: Shape<BurnLevel> = { id: 'id', name: 'text' };

export interface ActivityIcon {
  id: number;
  icon_url: string;
  image_url: { small: string; large: string };
}

export const activityIconShape: Shape<ActivityIcon> = { id: 'id', image_url: 'record' };
