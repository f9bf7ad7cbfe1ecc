/*
 * Turns a program and the current day into the figures of a stats card. The status and the dates
 * first decide whether there is anything to show. After that each figure has its own condition,
 * and those that fail leave a falsy value for the last filter to drop.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { strings } from '@/i18n/strings';
import { countText } from '@/i18n/unitTexts';
import { type Day, daysBetween } from '@/lib/days';
import type { Figure } from '@/ui/layout/StatsCard';

/**
 * With these statuses there are no figures, whatever the dates and entries say.
 */
const WITHOUT = ['ended', 'denied', 'new_application', 'accepted'];

const performed = (entries: { status?: string }[]) =>
  String(entries.filter(({ status }) => status === 'performed').length);

/** How far the member has come. The number of days left is for editions that show it. */
export function progressFigures(program: ActiveProgramRecord, showsDaysLeft: boolean, today: Day): Figure[] {
  const { type, status, start_date, end_date, days_to_start = 0, workouts = [], task_notations = [] } = program;
  if (WITHOUT.includes(status)) return [];
  const isAhead = !!start_date && start_date > today;
  // Both ends count: 1 to 28 March gives 27 + 1 = 28. If a date is missing, 0 keeps `isRunning`
  // false.
  const total = start_date && end_date ? daysBetween(start_date, end_date) + 1 : 0;
  // Today counts as left: on 10 March, 28 - 9 = 19. The last day gives 1 and the day after it 0.
  const left = start_date ? total - daysBetween(start_date, today) : 0;
  const isRunning = total > 0 && left > 0;
  const hasEntries = workouts.length > 0 || task_notations.length > 0;
  // The days left alone are not enough for a group program. With entries it shows both.
  if (!isAhead && !hasEntries && !(isRunning && type !== 'groupcoach')) return [];

  return [
    showsDaysLeft &&
      !isAhead &&
      isRunning && { title: strings('home.active_program.days_left'), value: `${left}/${total}` },
    isAhead &&
      days_to_start >= 1 && {
        title: `${strings('home.active_program.starts_in')}:`,
        value: countText('coaching.x_days', days_to_start),
      },
    workouts.length > 0 && { title: strings('home.active_program.workouts_done'), value: performed(workouts) },
    task_notations.length > 0 && {
      title: strings('home.active_program.tasks_done'),
      value: performed(task_notations),
    },
  ].filter((figure) => !!figure);
}
