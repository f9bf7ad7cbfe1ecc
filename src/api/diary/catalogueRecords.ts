import type { VideoRecord } from '../workouts/records';

/** Decides what is logged: sets for "strength", machine rows for "cardiogym", else time and distance. */
export type ActivityKind = 'sport' | 'strength' | 'cardio' | 'cardiogym' | 'class';

export interface ActivityType {
  id: number;
  name: string;
  type: ActivityKind;
  icon_id: number;
  is_recent?: boolean;
}

export interface StrengthExercise {
  id: number;
  name: string;
  /** The muscle group, as the catalogue names it. A saved workout names it in `group`. */
  group_name?: string;
  group?: { name: string };
  description?: string;
  video?: VideoRecord | null;
}

export interface BurnLevel {
  id: number;
  name: string;
}

export interface ActivityIcon {
  id: number;
  icon_url: string;
  image_url: { small: string; large: string };
}
