/*
 * Fills the diary after a program has been bought and keeps the program's status in step with the
 * calendar. withPlan stores the workouts and tasks, or the writing tasks of a letter program, and
 * returns the program as pending with its last day. asOfToday later works out from the start date
 * whether it is still waiting.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import type { ProductRecord } from '@/api/shop/records';
import { type Db, day } from '../core/db';
import { addEntry } from '../diary/entries';
import { isLetterProgram } from '../letters/programIds';
import { addTasks, writingTasks } from '../letters/tasks';
import { photoOf } from '../media/addresses';
import { demoTemplateIds } from '../workouts/demoIds';
import { findTemplate } from '../workouts/templates';

/**
 * The index sets the day: these fall on days 0, 2 and 4 of a week, and the task on day 1.
 */
const workouts = ['Strong legs', 'Back and core', 'The whole body'];

const tasks = [
  ['Set a goal for the weeks ahead', 'One goal, one number. Write it where you see it.'],
  ['Take the stairs for a week', 'Every floor counts, and nobody needs to know.'],
  ['Sleep eight hours, three nights running', 'Put the phone in another room.'],
  ['Cook once, eat three times', 'A pot of chili counts.'],
] as const;

/**
 * The start date is required here, because the whole plan is counted from it.
 */
type Program = ActiveProgramRecord & { start_date: string };

/** Three workouts and a task for each week. */
function addWeeks(db: Db, userId: number, program: Program, productId: number, weeks: number, firstDay: number) {
  const { id, coach, type, product } = program;
  const { name = '', image } = coach?.user ?? {};
  const coachinfo = { name, image: image ?? undefined, product, product_id: productId, unique_id: id, type };
  const template = findTemplate(db, demoTemplateIds.coached);

  for (let week = 0; week < weeks; week += 1) {
    // Counted from today: with the first day 3 days ahead, the second workout of the second week
    // is at 3 + 7 + 2 = 12.
    const inWeek = (days: number) => ({ date: day(db, firstDay + week * 7 + days), status: 'planned' }) as const;
    for (const [index, title] of workouts.entries()) {
      // Cloned for each entry, so that changing one workout does not change the others. The date,
      // status and title come after the template and replace its own.
      addEntry(db, userId, 'workout', { ...structuredClone(template), ...inWeek(index * 2), title, coachinfo });
    }
    // Starts over when the tasks run out: the fifth week has the first one again.
    const [title, coach_instruction] = tasks[week % tasks.length] ?? tasks[0];
    const header_url = photoOf(title, 'outdoors');
    addEntry(db, userId, 'task', { title, coach_instruction, header_url, coachinfo, images: [], ...inWeek(1) });
  }
}

/**
 * Negative for a day that has passed.
 */
const daysUntil = (db: Db, date: string) => Math.round((Date.parse(date) - Date.parse(day(db))) / 86_400_000);

/** Puts the plan in the diary. The program waits for its first day. */
export function withPlan(db: Db, userId: number, program: Program, product: ProductRecord): Program {
  const weeks = product.length_in_weeks ?? 0;
  const daysAhead = daysUntil(db, program.start_date);
  if (isLetterProgram(product.id)) addTasks(db, userId, program, product.id, writingTasks, daysAhead);
  else addWeeks(db, userId, program, product.id, weeks, daysAhead);
  // The product's own last day comes first. Otherwise four weeks that begin in 3 days end at 3 +
  // 28 - 1 = 30 days from today.
  return { ...program, status: 'pending', end_date: product.end_date ?? day(db, daysAhead + weeks * 7 - 1) };
}

/** What waits counts the days down, and runs from its first one on. */
export function asOfToday(db: Db, program: ActiveProgramRecord): ActiveProgramRecord {
  // Programs with another status, or without a first day, pass through unchanged.
  if (program.status !== 'pending' || !program.start_date) return program;
  const days_to_start = Math.max(0, daysUntil(db, program.start_date));
  // Returns a copy, so the program passed in stays pending and the status is worked out again at
  // the next call.
  return { ...program, status: days_to_start > 0 ? 'pending' : 'active', days_to_start };
}
