/*
 * Derives what the screens show of a program's add-ons: their titles, durations, distances and
 * groups, and the page that a press opens. A missing duration or distance becomes an empty text,
 * which a caller can test for and leave out.
 */
import type { ProgramTemplate } from '@/api/coaching/records';
import { shownName } from '@/i18n/shownName';
import { loggedTime } from '@/i18n/times';
import { amountText, distanceText } from '@/i18n/unitTexts';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';

/** An add-on is opened as what it is: a template, and not an entry of the diary. */
export function openTemplate({ type, template }: ProgramTemplate): void {
  // A workout takes its picture and title along to its page. The other kinds pass only their type
  // and id.
  const { template_id: id, header_url, title } = template;
  if (type === 'workout')
    ReactNavigationActions.workout({ templateId: id, headerImage: header_url, workoutName: title });
  else ReactNavigationActions.notation({ notation: { type, data: { id, isKnowledge: true } } });
}

/**
 * The template's own title comes first, then the activity of its machine, then its own activity.
 * The machine counts only if a `cardiogym` template has exactly one; with two, neither could name
 * the whole.
 */
export function templateTitle({
  title,
  type,
  activity,
  cardiogym_activities = [],
}: ProgramTemplate['template']): string {
  const [machine, ...others] = cardiogym_activities;
  const only = type === 'cardiogym' && machine && others.length === 0 ? machine.activity : undefined;
  return shownName(title || only || activity);
}

/**
 * A value of 0 gives no text at all, not a zero with its unit.
 */
export function durationText({ duration, duration_unit }: ProgramTemplate['template']): string {
  const { value, unit } = loggedTime(duration, duration_unit);
  return value ? amountText(value, unit) : '';
}

export const lengthText = ({ distance }: ProgramTemplate['template'], unit?: string): string =>
  distance ? distanceText(distance, unit) : '';

/**
 * An add-on of a kind that is not listed here lands in no group.
 */
const groupKinds = ['workout', 'task', 'test', 'image'] as const;

/** By kind, in the order in which they first come, but with the workouts before all others. */
export function groupsOf(templates: readonly ProgramTemplate[]) {
  // The leading `workout` gives that kind index 0 wherever it first comes. For test, workout, task
  // the order is workout, test, workout, task, so the groups rank 0, 1 and 3.
  const order = ['workout', ...templates.map(({ type }) => type)];
  return groupKinds
    .map((kind) => ({ kind, items: templates.filter(({ type }) => type === kind) }))
    .filter(({ items }) => items.length > 0)
    .sort((a, b) => order.indexOf(a.kind) - order.indexOf(b.kind));
}
