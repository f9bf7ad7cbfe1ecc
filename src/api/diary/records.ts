import type { Day } from '@/lib/days';
import type { ActivityKind, StrengthExercise } from '../logging/catalogueRecords';
import { day, listOf, maybe, number, recordOrJson, type Shape } from '../shape';
import type { SurveyItem } from '../surveys/records';
import { type HealthProfile, healthProfileShape } from '../user/records';
import {
  type CardiogymActivity,
  type CoachInfo,
  type MediaItem,
  type WorkoutTemplate,
  workoutShape,
} from '../workouts/records';
import type { InBodyScanRecord } from './inBodyRecords';

export type NotationStatus = 'planned' | 'performed' | 'skipped';

/** Of an entry as the service sends it: without a status, it has been performed. */
export const entryStatus = ({ status }: { status?: unknown }) => status ?? 'performed';

export type InjuryKind = 'injury' | 'rest' | 'sick';

export interface NotationOwner {
  id: number;
  username?: string;
  firstname: string;
  lastname: string;
  image: string | null;
  show_crewlift_score?: boolean;
}

/** Comments and boosts spell the names in another way than the owner of an entry does. */
export interface Reactor {
  id: number;
  username?: string;
  first_name: string;
  last_name: string;
  image: string | null;
}

export interface CommentRecord {
  id: number;
  comment: string;
  created_at: string;
  user: Reactor;
}

export interface BoostRecord {
  user: Reactor;
}

/** The services call a boost a "pepp". */
export interface Reactions {
  comments: CommentRecord[];
  comment_count: number;
  pepps: BoostRecord[];
  pepp_count: number;
  /** Whether the member who asked has boosted. */
  pepped: boolean;
}

/** Comments or boosts. Those of accounts that are gone have no user, and are left out. */
export const reactionList = listOf({ user: 'record' });

const reactionsShape = { comments: maybe(reactionList), pepps: maybe(reactionList) } satisfies Shape<Reactions>;

export interface PictureRecord {
  id: number;
  medium_url: string;
  large_url: string;
}

/** Where a program has placed an entry that has no id yet. */
export interface SchedulePlace {
  scheduled_diaryscheme_id: number;
  scheduled_day_id: number;
}

export interface NotationData extends Partial<Reactions> {
  /** Absent while the entry is only scheduled by a program. */
  id?: number;
  user_id?: number;
  date: Day;
  created_at?: string;
  /** Absent means performed. */
  status?: NotationStatus;
  title?: string;
  header_url?: string;
  icon_id?: number;
  template_id?: number | null;
  comment?: string;
  description?: string;
  coach_instruction?: string;
  coachinfo?: CoachInfo | null;
  image?: PictureRecord;
  images?: PictureRecord[];
  media?: MediaItem[];
  /** Points in a company challenge. */
  score?: number;
  import_source?: string;
  scheduled_notation_info?: SchedulePlace;
}

/** What the services work out from time and distance. `pace` is "mm:ss" per kilometre, `speed` in km/h. */
interface Tempo {
  pace?: string;
  speed?: number;
  distance_unit?: string;
}

export interface CardioRow extends CardiogymActivity, Tempo {
  id?: number;
  borgscale?: number;
  borgscale_unit?: string;
  kcal_unit?: string;
}

export interface WorkoutData extends NotationData, Tempo, Omit<WorkoutTemplate, keyof NotationData> {
  type: ActivityKind;
  activity: string;
  weight_lifted?: number;
  /** URL-encoded. */
  route_image_url?: string;
  cardiogym_activities?: CardioRow[];
  strength_exercises?: StrengthExercise[];
  planned_workout_info?: SchedulePlace;
  /** Its item of a feed, when the service gives one, whose boosts and comments are shown in place of the workout's own. */
  object?: { object?: Partial<Reactions> };
}

export interface TaskData extends NotationData {
  user_reply_to_coach?: string;
}

/** An answered question of a test. */
export interface TestValue extends SurveyItem {
  id: number;
  change?: number;
}

export interface TestData extends NotationData {
  /** "lifo" for a LIFO survey, else "test". */
  type?: string;
  outro?: string;
  values?: TestValue[];
  inbody_json?: InBodyScanRecord;
  is_lifestyletest?: boolean;
  healthprofile?: HealthProfile;
  lifo_id?: number;
  lifo_group_id?: number;
  lifo_result_table?: boolean;
  /** Whether the report shows where the member stands. */
  lifo_indicators?: boolean;
  planned_notation_info?: SchedulePlace;
}

export interface ImageData extends NotationData {
  access?: 'private';
  /** Set by the screens that open a knowledge text, which is loaded as the template of a picture entry. */
  isKnowledge?: boolean;
}

export interface FeelingData extends NotationData {
  /** From 0, the best, to 10. */
  value: number;
  feeling?: string;
}

export interface InjuryData extends NotationData {
  type: InjuryKind;
  value: InjuryKind;
  start_date: Day;
  end_date: Day;
  days: number;
}

/** In centimetres. `id` is that of the measure point, `measure` its name. */
export interface Measure {
  id: number;
  measure: string;
  value: number;
  change?: number;
  comment?: string;
}

export interface MeasureData extends NotationData {
  measures: Measure[];
}

export interface RankData extends NotationData {
  rank: number;
}

export interface StepsData extends NotationData {
  value: number;
  unit?: string;
}

/** In kilograms. `change` is counted from the weighing before. */
export interface WeightData extends StepsData {
  change?: number;
  bmi?: number;
}

export interface TorvaneData extends NotationData {
  activity: string;
  activity_id: number;
  duration: number;
  duration_unit?: string;
  quantity: number;
  feeling: number;
  engagement: 'low' | 'average' | 'high';
}

export interface NotationDataByType {
  workout: WorkoutData;
  task: TaskData;
  test: TestData;
  image: ImageData;
  knowledge: ImageData;
  feeling: FeelingData;
  injury: InjuryData;
  measure: MeasureData;
  padelrank: RankData;
  steps: StepsData;
  weight: WeightData;
  torvaneapp_notation: TorvaneData;
}

export type NotationType = keyof NotationDataByType;
export type AnyNotationData = NotationDataByType[NotationType];

export const entryShape = {
  ...workoutShape,
  ...reactionsShape,
  user_id: maybe('id'),
  description: maybe('text'),
  unit: maybe('text'),
  change: maybe(number),
  bmi: maybe(number),
  rank: maybe(number),
  quantity: maybe(number),
  object: maybe({ object: maybe(reactionsShape) }),
  values: maybe(listOf({ range: maybe(listOf('record')) })),
  measures: maybe(listOf('record')),
  healthprofile: maybe(healthProfileShape),
  inbody_json: maybe(recordOrJson),
} satisfies Shape<AnyNotationData>;

/** One entry of the diary. `NotationRecord<'weight'>` is one of that kind. */
export type NotationRecord<Type extends NotationType = NotationType> = {
  [Each in Type]: { type: Each; data: NotationDataByType[Each]; user?: NotationOwner };
}[Type];

export const notationShape: Shape<NotationRecord> = { type: 'text', data: { ...entryShape, date: day } };

export type TestNotation = NotationRecord<'test'>;

export interface NotationPage<Type extends NotationType = NotationType> {
  diarynotations: NotationRecord<Type>[];
  /** Null or absent on the last page. */
  next_start?: number | null;
  diarynotations_count?: number;
}

/** How many of each a day holds. */
export type DiaryDay = Partial<
  Record<'performed' | 'notations' | 'planned' | 'missed' | 'bookings' | 'queued', number>
>;
