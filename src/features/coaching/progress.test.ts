/*
 * Checks which figures a program shows at each stage of its life. The dates are counted from the
 * current day, so the cases do not age. Each case overrides fields of an active personal program,
 * and the figures are compared as "title value" texts, order included.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { addDays, today } from '@/lib/days';
import { progressFigures } from './progress';

/**
 * Both ends belong to the program: 0 to 27 makes 28 days.
 */
const inDays = (from: number, to: number) => ({ start_date: addDays(today(), from), end_date: addDays(today(), to) });
/**
 * One of three is performed, so a figure of 1 shows that planned and skipped entries are left out.
 */
const done = [{ status: 'performed' }, { status: 'planned' }, { status: 'skipped' }];

test.each<[string, Partial<ActiveProgramRecord>, string[]]>([
  ['first day', inDays(0, 27), ['Days left 28/28']],
  ['last day', inDays(-27, 0), ['Days left 1/28']],
  ['over since yesterday', inDays(-28, -1), []],
  ['over, with workouts', { ...inDays(-28, -1), workouts: done }, ['Workouts done 1']],
  ['starts tomorrow', { ...inDays(1, 28), days_to_start: 1 }, ['Starts in: 1 day']],
  ['group without entries', { ...inDays(0, 27), type: 'groupcoach' }, []],
  [
    'group with tasks',
    { ...inDays(0, 27), type: 'groupcoach', task_notations: done },
    ['Days left 28/28', 'Tasks done 1'],
  ],
  ['not paid for yet', { ...inDays(1, 28), status: 'accepted', days_to_start: 1 }, []],
])('progress of a program: %s', (_name, fields, expected) => {
  const program = { id: 1, product: '', header_image: '', type: 'personal', status: 'active', ...fields } as const;
  const figures = progressFigures({ new_chat_messages: 0, ...program }, true, today());
  expect(figures.map(({ title, value }) => `${title} ${value}`)).toEqual(expected);
});
