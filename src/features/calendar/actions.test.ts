/*
 * Checks removing diary entries, starting new ones and exporting them to the device calendar. The
 * removal and add tests dispatch against a signed-in store; removals are judged by the requests
 * that reach the sandbox, and added entries by the store or the navigation call. The calendar
 * tests replace the permission and settings calls with mocks and look at the event or file
 * produced.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import * as calendar from 'expo-calendar/legacy';
import { Linking } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { AppNavigation } from '@/navigation/AppNavigation';
import { toICalendar } from '@/platform/iCalendar';
import { updateCurrentWorkout } from '@/store/logging/currentWorkout';
import { demoPlanIds } from '../../../sandbox/workouts/demoIds';
import { startAdding } from './addActions';
import { addNotationToCalendar, calendarEventOf } from './addNotationToCalendar';
import { deleteActivity, deleteNote, skipPlannedNotation } from './removal';

const date = '2024-05-10';
/**
 * `place` names both the scheme and the day within it, while `half` lacks the day. The rows below
 * show that a workout with only half a place is addressed by its own id, and that such a task
 * cannot be skipped.
 */
const place = { scheduled_diaryscheme_id: 801, scheduled_day_id: 2 };
const half = { scheduled_diaryscheme_id: 801 };
const roads = { skip: skipPlannedNotation, delete: deleteActivity, 'delete a note': deleteNote };

// The last column is matched against the request sent; null means that no removal is offered at
// all.
test.each<[keyof typeof roads, string, object, RegExp | null]>([
  ['skip', 'workout', { planned_workout_info: place }, /801/],
  ['skip', 'workout', { planned_workout_info: half }, /4711/],
  ['skip', 'test', { planned_notation_info: place }, /test.*801/],
  ['skip', 'task', { scheduled_notation_info: place }, /task.*801/],
  ['skip', 'task', { scheduled_notation_info: half }, null],
  ['skip', 'image', {}, null],
  ['delete', 'workout', {}, /4711/],
  ['delete', 'task', { scheduled_notation_info: place }, null],
  ['delete a note', 'steps', { planned_workout_info: place }, /801/],
  ['delete a note', 'steps', {}, /4711/],
])('%s: a %s with %j asks for %s', async (road, type, data, expected) => {
  const removal = roads[road]({ type, data: { id: 4711, date, ...data } } as NotationRecord);
  expect(Boolean(removal)).toBe(expected !== null);
  if (!removal || !expected) return;

  const store = await signedInStore();
  // Signing in may already have sent requests, so only those after this count are looked at.
  const before = (await sandbox.requests()).length;
  await store.dispatch(removal.request);
  // The first request that is not a GET is the removal itself. Path, query and form are joined, so
  // the id may stand in any of them.
  const sent = (await sandbox.requests()).slice(before).find(({ method }) => method !== 'GET');
  expect(JSON.stringify([sent?.path, sent?.query, sent?.form])).toMatch(expected);
});

test.each(['performed', undefined])('skipping a plan leaves alone what is meanwhile stored as %s', async (status) => {
  const store = await signedInStore();
  const data = { id: demoPlanIds.fullBody, date };
  // The entry passed in carries no status, while the server answers that the workout is performed,
  // or has no status. The skip must then send no DELETE.
  await sandbox.rule({ path: `workout/${data.id}$`, body: { result: { ...data, status } } });
  const removal = skipPlannedNotation({ type: 'workout', data } as NotationRecord);
  if (removal) await store.dispatch(removal.request);
  expect(await sandbox.requests('DELETE')).toEqual([]);
});

test('a padel preset takes nothing over from an abandoned edit', async () => {
  const navigate = jest.spyOn(AppNavigation, 'navigateTo').mockImplementation(() => {});
  const store = await signedInStore();
  // Leaves an edit with an id and a title in the store. If either survived, the new padel entry
  // would carry the identity of the morning run.
  store.dispatch(updateCurrentWorkout({ id: 501, title: 'Morning run' }));
  await store.dispatch(startAdding('log_padelcompetition', date));

  const { currentWorkout } = store.getState().training;
  expect(currentWorkout).toMatchObject({ activity_id: 565830, date });
  expect(currentWorkout?.id).toBeUndefined();
  expect(currentWorkout?.title).toBeUndefined();
  expect(navigate).toHaveBeenCalledWith('logActivity', undefined);
});

describe('the device calendar', () => {
  // Built from local time, so the expectations hold in whatever time zone the tests run. Months
  // count from 0, so 4 is May.
  const at = (hour: number, minute = 0) => new Date(2024, 4, 10, hour, minute).toISOString();

  // 2700 seconds from noon end at 12:45. A duration of 0 still gets an hour, until 13:00, but its
  // title names no length.
  test.each([
    [0, 'Yoga', at(13)],
    [2700, 'Yoga, 45 min', at(12, 45)],
    [3600, 'Yoga, an hour', at(13)],
  ])('an entry of %i seconds starts at noon as %j', (duration, title, endDate) => {
    expect(calendarEventOf({ date, activity: 'Yoga', duration })).toEqual({ title, startDate: at(12), endDate });
  });

  // The columns after the name are: permission already held, permission given when asked, times
  // asked, and times the settings are opened.
  test.each([
    ['granted', true, true, 0, 0],
    ['granted when asked for', false, true, 1, 0],
    ['refused', false, false, 1, 1],
  ])('when the form fails and the permission is %s', async (_name, held, given, questions, settings) => {
    // The call counts would otherwise add up from row to row.
    jest.clearAllMocks();
    const answer = (granted: boolean) => ({ granted }) as calendar.PermissionResponse;
    const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
    jest.mocked(calendar.createEventInCalendarAsync).mockRejectedValue(new Error('Not allowed'));
    jest.mocked(calendar.getCalendarPermissionsAsync).mockResolvedValue(answer(held));
    jest.mocked(calendar.requestCalendarPermissionsAsync).mockResolvedValue(answer(given));

    await addNotationToCalendar({ date });
    expect(calendar.requestCalendarPermissionsAsync).toHaveBeenCalledTimes(questions);
    expect(openSettings).toHaveBeenCalledTimes(settings);
  });

  test('no text can add a line to the file, and long lines are folded', () => {
    // Each `å` takes two bytes in UTF-8, so 100 of them make 200 bytes. Folding by characters
    // instead of bytes would let lines exceed the limit of 75.
    const notes = 'å'.repeat(100);
    const file = toICalendar({ title: 'Run, fast\r\nATTENDEE:x', startDate: at(12), endDate: at(13), notes });
    expect(file).toContain('SUMMARY:Run\\, fast\\nATTENDEE:x\r\n');
    expect(file.split('\r\n').filter((line) => Buffer.byteLength(line) > 75)).toEqual([]);
    // Removing each line break with its following space undoes the folding, which shows that no
    // character was lost or split.
    expect(file.replaceAll('\r\n ', '')).toContain(`DESCRIPTION:${notes}\r\n`);
  });
});

// The same action is started twice: inline it passes the date alone, otherwise a `returnRoute` as
// well.
test("a calendar's own sheet names no way back", async () => {
  const navigate = jest.spyOn(AppNavigation, 'navigateTo').mockImplementation(() => {});
  const store = await signedInStore();
  await store.dispatch(startAdding('add_weight', date, true));
  expect(navigate).toHaveBeenLastCalledWith('weightNotation', { date });
  await store.dispatch(startAdding('add_weight', date));
  expect(navigate).toHaveBeenLastCalledWith('weightNotation', { date, returnRoute: expect.anything() });
});
