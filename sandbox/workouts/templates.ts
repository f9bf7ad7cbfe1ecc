import type { ImageData, WorkoutData } from '@/api/diary/records';
import type { WorkoutTemplate } from '@/api/workouts/records';
import { type Db, day, nextId } from '../core/db';
import { refuse } from '../core/refusal';
import { addEntry, notFound } from '../diary/entries';
import { completeWorkout } from '../diary/workouts';
import { heroPicture } from '../logging/pictograms';

export type Template = Omit<WorkoutData, 'id' | 'date' | 'status'> & { template_id: number; template_name: string };

export interface HeldTemplate {
  userId: number;
  /** Of the purchase or the program that it came with. */
  orderId?: number;
  data: Template;
}

export type Knowledge = Omit<ImageData, 'date'> & { id: number; title: string; header_url: string };

declare module '../core/db' {
  interface Db {
    templates: HeldTemplate[];
    /** Knowledge texts, which are templates of picture entries. */
    knowledge: { userId: number; orderId?: number; data: Knowledge }[];
  }
}

/** Keeps of a workout what belongs in a template: nothing of a day in the diary. */
export function toTemplate(db: Db, sent: WorkoutTemplate, template_id: number): Template {
  const workout = { type: 'strength', activity: '', ...sent, date: day(db) } as WorkoutData;
  const { id, date, status, saved, planned_workout_info, scheduled_notation_info, ...data } = completeWorkout(workout);
  const template_name = sent.template_name || sent.title || sent.activity || refuse(400, 1, 'The template has no name');
  const header_url = data.header_url ?? heroPicture(data.icon_id ?? 1);
  return { ...data, template_id, template_name, title: data.title || template_name, header_url };
}

export function addTemplate(db: Db, userId: number, workout: WorkoutTemplate, id = nextId(db), orderId?: number) {
  const held: HeldTemplate = { userId, orderId, data: toTemplate(db, workout, id) };
  db.templates.push(held);
  return held.data;
}

/** Anyone's: a member sees a friend's template before accepting it. */
export const findTemplate = (db: Db, id: number): Template =>
  db.templates.find(({ data }) => data.template_id === id)?.data ?? notFound();

/** One that the member made, and so may change. */
export const ownTemplate = (db: Db, userId: number, id: number): HeldTemplate | undefined =>
  db.templates.find((held) => held.userId === userId && !held.orderId && held.data.template_id === id);

/** Removes a workout template or a knowledge text, and tells whether the member had it. */
export function removeOwnTemplate(db: Db, userId: number, id: number): boolean {
  const template = ownTemplate(db, userId, id);
  const text = db.knowledge.find((held) => held.userId === userId && held.data.id === id);
  db.templates = db.templates.filter((held) => held !== template);
  db.knowledge = db.knowledge.filter((held) => held !== text);
  return Boolean(template ?? text);
}

export function planTemplate(db: Db, userId: number, templateId: number, date: string, id = nextId(db)): number {
  addEntry(db, userId, 'workout', { ...structuredClone(findTemplate(db, templateId)), id, date, status: 'planned' });
  return id;
}
