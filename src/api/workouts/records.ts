import type { Day } from '@/lib/days';
import { listOf, maybe, number, readShape, type Shape } from '../shape';

/** A video as exercises, attachments, workouts and products carry it. An unknown `type` is not played. */
export interface VideoRecord {
  type?: 'bunny' | 'youtube' | 'vimeo';
  id?: string;
  url?: string;
  thumbnail?: string | null;
  playlist_url?: string;
  live?: boolean;
}

interface Attachment {
  id: number | string;
  title?: string;
}

export interface FileAttachment extends Attachment {
  type: 'audio' | 'pdf';
  data: { url: string };
}

export type MediaItem =
  | FileAttachment
  | (Attachment & { type: 'video'; data: VideoRecord })
  // This one is its own video record.
  | (Attachment & { type: 'youtube'; id: string; url?: string });

export type ExecutionType = 'reps' | 'time';

/** An exercise of the library, as a workout lists the ones it uses. */
export interface WorkoutExercise {
  id: number;
  name: string;
  instruction?: string;
  video?: VideoRecord | null;
}

/** One set. Weights are in kilograms and durations in seconds. */
export interface ExerciseData {
  exercise_id: number;
  name?: string;
  execution_type?: ExecutionType;
  reps?: number | null;
  weight?: number | null;
  duration?: number | null;
  comment?: string;
  coach_instruction?: string;
  /** What was done of it, in a workout from the player. It counts for more than the plan. */
  reps_completed?: number | string;
  weight_completed?: number | string;
}

export interface ExerciseEntry {
  type: 'exercise';
  data: ExerciseData;
  video?: VideoRecord | null;
}

export interface RestEntry {
  type: 'rest';
  data: { duration?: number };
}

export interface LapData {
  /** "iterations" is a block of rounds; the other two run against the clock. */
  type?: 'iterations' | 'time' | 'time_iterations';
  title?: string;
  comment?: string;
  rules?: string;
  iterations?: number;
  duration?: number;
  lap_order: (ExerciseEntry | RestEntry)[];
  /** The rounds that were managed of a performed lap against the clock. */
  done_iterations_completed?: number | string;
}

/** A block. Blocks do not nest. */
export interface LapEntry {
  type: 'lap';
  data: LapData;
}

export type WorkoutOrderItem = ExerciseEntry | RestEntry | LapEntry;

export type WorkoutType = 'sport' | 'strength' | 'cardio' | 'cardiogym' | 'class';
export type WorkoutStatus = 'planned' | 'performed' | 'skipped' | 'template';
export type Intensity = 'low' | 'normal' | 'average' | 'high';

/** One machine of a gym-cardio session. */
export interface CardiogymActivity {
  activity: string;
  activity_id?: number;
  duration?: number;
  duration_unit?: string;
  distance?: number;
  distance_unit?: string;
  speed?: number;
  level?: number;
  kcal?: number;
  kcal_calculated?: boolean;
  intensity?: Intensity;
  comment?: string;
}

/** The coach program that a workout or notation belongs to. */
export interface CoachInfo {
  name: string;
  image?: string;
  /** The program's name; `name` is the coach's. */
  product?: string;
  /** Opens the program that the member follows; `product_id` opens its page in the store. */
  unique_id?: number;
  product_id?: number;
  type?: string;
  day?: number;
  total_days?: number;
}

/** A template has a `template_id` and no `id`, a logged workout an `id`, and a workout planned from a template both. */
export interface WorkoutTemplate {
  id?: number;
  template_id?: number | null;
  template_name?: string;
  title?: string;
  type?: WorkoutType;
  activity?: string;
  activity_id?: number;
  date?: Day;
  status?: WorkoutStatus;
  header_url?: string;
  images?: { id: number; medium_url: string }[];
  video?: VideoRecord | null;
  intro_video?: VideoRecord | null;
  workout_videos?: VideoRecord[];
  media?: MediaItem[];
  coachinfo?: CoachInfo | null;
  coach_instruction?: string;
  comment?: string;
  /** Seconds. */
  duration?: number;
  duration_unit?: string;
  /** Kilometres. */
  distance?: number;
  kcal?: number;
  intensity?: Intensity;
  borgscale?: number;
  pulse_min?: number;
  pulse_average?: number;
  pulse_max?: number;
  cardiogym_activities?: CardiogymActivity[];
  strength_exercises?: WorkoutExercise[];
  workout_order?: WorkoutOrderItem[];
  planned_workout_info?: { scheduled_diaryscheme_id?: number; scheduled_day_id?: number };
  saved?: boolean;
}

const text = maybe('text');
const figure = maybe(number);

const videoShape = {
  type: text,
  id: maybe('id'),
  url: text,
  thumbnail: text,
  playlist_url: text,
} satisfies Shape<VideoRecord>;

const video = maybe(videoShape);

/** Some are videos themselves, others hold one. */
const attachments = maybe(listOf({ ...videoShape, title: text, data: video }));

export const workoutExerciseShape = { name: text, instruction: text, video } satisfies Shape<WorkoutExercise>;

const machine = {
  activity: text,
  duration: figure,
  duration_unit: text,
  distance: figure,
  distance_unit: text,
  speed: figure,
  level: figure,
  kcal: figure,
  comment: text,
} satisfies Shape<CardiogymActivity>;

/** What sets, rests and blocks hold. */
const step = {
  name: text,
  title: text,
  rules: text,
  comment: text,
  coach_instruction: text,
  reps: figure,
  weight: figure,
  duration: figure,
  iterations: figure,
} satisfies Shape<ExerciseData | LapData>;

const orderShape = listOf({ video, data: { ...step, lap_order: maybe(listOf({ video, data: step })) } });

export const workoutShape = {
  status: text,
  title: text,
  comment: text,
  coach_instruction: text,
  activity: text,
  duration: figure,
  duration_unit: text,
  distance: figure,
  kcal: figure,
  borgscale: figure,
  images: maybe(listOf('record')),
  media: attachments,
  video,
  intro_video: video,
  workout_videos: attachments,
  cardiogym_activities: maybe(listOf(machine)),
  strength_exercises: maybe(listOf(workoutExerciseShape)),
  coachinfo: maybe({ name: maybe('text', ''), image: text }),
  // Older workouts group items in lists of their own. Those are read as their items.
  workout_order: (order) =>
    readShape(Array.isArray(order) && order.some(Array.isArray) ? order.flat() : order, orderShape),
} satisfies Shape<WorkoutTemplate>;

/** What a save has earned the member. */
export interface GrantedAchievement {
  ref_id: number | string;
  badge?: string;
  title: string;
  message: string;
}

export interface WorkoutSaveReply {
  id: number;
  achievements?: GrantedAchievement[];
}

export const saveReplyShape: Shape<WorkoutSaveReply> = { achievements: maybe(listOf('record')) };

/** What the completion screen is told of a saved workout. */
export type WorkoutSaveResult = Pick<WorkoutTemplate, 'coachinfo' | 'title' | 'activity'> &
  Pick<WorkoutSaveReply, 'achievements'>;
