import type { Day } from '@/lib/days';
import type { GroupReference } from '../groups/records';
import { listOf, maybe, number, type Shape } from '../shape';
import { type StoreCoach, storeCoachShape } from '../shop/records';
import type { ProgramStatus } from '../workouts/hubRecords';
import { type WorkoutTemplate, workoutShape } from '../workouts/records';

/** A message of the coach to all who follow the program. */
export interface Instruction {
  timestamp: string;
  text: string;
}

export interface ProgramFile {
  /** The kind of add-on: "nutrition" or "misc". */
  type: string;
  name: string;
  url: string;
  /** The document's format, such as "pdf". */
  filetype: string;
}

export interface ProgramTemplate {
  /** The kind of add-on: "workout", "test", "task" or "image". */
  type: string;
  template: WorkoutTemplate & { template_id: number; description?: string };
}

/** One of the entries that the program has put into the member's diary. */
type ProgramEntry = Partial<Record<'status', string>>;

/** A coaching program that the member has applied for, bought or been given. */
export interface ActiveProgramRecord {
  id: number;
  /** The program's name. */
  product: string;
  header_image: string;
  /** "personal" for a coaching that one applies for. */
  type: string;
  status: ProgramStatus;
  /** What the coach says about the application. */
  status_message?: string;
  coach?: StoreCoach;
  coach_chat?: boolean;
  new_chat_messages: number;
  start_date?: Day;
  end_date?: Day;
  /** "ongoing" has no last day, "start_end" has both. */
  period_type?: string;
  days_to_start?: number;
  workouts?: ProgramEntry[];
  task_notations?: ProgramEntry[];
  /** Where an accepted application is paid. */
  payment_link?: string;
  /** Newest first. */
  instructions?: Instruction[];
  files?: ProgramFile[];
  templates?: ProgramTemplate[];
  challenge?: { id: number };
  /** Where those who follow the program meet. */
  social_group?: GroupReference;
}

const text = maybe('text');

export const activeProgramShape: Shape<ActiveProgramRecord> = {
  id: 'id',
  product: maybe('text', ''),
  status_message: text,
  coach: maybe(storeCoachShape),
  start_date: text,
  end_date: text,
  days_to_start: maybe(number),
  payment_link: text,
  workouts: maybe(listOf('record')),
  task_notations: maybe(listOf('record')),
  instructions: maybe(listOf({ text: 'text' } satisfies Shape<Instruction>)),
  files: maybe(
    listOf({ url: 'text', name: maybe('text', ''), filetype: maybe('text', '') } satisfies Shape<ProgramFile>),
  ),
  templates: maybe(
    listOf({ template: { ...workoutShape, template_id: 'id', description: text } } satisfies Shape<ProgramTemplate>),
  ),
  challenge: maybe({ id: 'id' }),
  social_group: maybe({ id: 'id' }),
};
