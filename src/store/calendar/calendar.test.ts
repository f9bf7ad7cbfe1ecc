/*
 * Runs the calendar's thunks in a signed-in store against a sandboxed service and reads the
 * outcome from the `training` and `home` state. The pure helpers for dates, month spans and entry
 * order are checked without a store. The other tests follow one pattern: open the strip or the
 * month view, let a choice, a second load or a new day get in between, then check which dates,
 * counts and entries are left. Sandbox rules delay or fail the request for the counts, and a
 * mocked `Date.now` brings the next day.
 */
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { travelTo } from '@test/travel';
import type { NotationRecord } from '@/api/diary/records';
import { addDays, today } from '@/lib/days';
import { deleteNotation } from '../diary/deletes';
import { saveSteps_noState } from '../diary/entry/notes';
import { loadMissedActivities, loadUpcomingActivities } from '../diary/lists';
import { planWorkout } from '../logging/saveWorkouts';
import {
  diaryOverview,
  initFullCalendar,
  notationsForDate,
  selectCalendarDate,
  selectChosenDay,
  updateCalendar,
  updateFullCalendar,
} from './calendar';
import { calendarDates, monthSpan } from './calendarDates';
import { inDayOrder } from './dayOrder';

// From Wednesday 15 May 2024, 30 days back is Monday 15 April, so today has index 30. 30 days
// ahead is Friday 14 June, whose week ends on Sunday the 16th: 63 dates, or nine weeks. The year
// starts on Monday the 13th, two days before today, and fills 53 weeks.
test.each([
  ['a strip', () => calendarDates(30, 30), '2024-04-15', '2024-06-16', 63, 30],
  ['a year', () => calendarDates(0, 365), '2024-05-13', '2025-05-18', 371, 2],
])('the dates of %s', async (_name, build, ...expected) => {
  // The dates are built only after this, because `calendarDates` takes today as its default when
  // it is called.
  await travelTo('America/New_York', '2024-05-15T12:00:00Z');
  const { dates, todayIndex } = build();
  expect([dates[0]?.key, dates.at(-1)?.key, dates.length, todayIndex]).toEqual(expected);
});

// The 31st must not spill over: counting from the first of the month, one month before 31 May
// starts on 1 April. In January the month index becomes -1, which `Date` reads as December of the
// year before.
test.each([
  ['2024-05-31', 1, '2024-04-01', '2024-06-30'],
  ['2024-05-15', 2, '2024-03-01', '2024-07-31'],
  ['2025-01-01', 1, '2024-12-01', '2025-02-28'],
])('the months around %s, %i each way', (day, reach, ...span) => expect(monthSpan(day, reach)).toEqual(span));

// Each moment lies within two hours of a local midnight near a clock change. In Los Angeles it is
// still 23:30 on the 7th while UTC has the 8th; in Auckland it is already 00:30 on the 5th while
// UTC has the 4th.
test.each([
  ['America/Los_Angeles', '2026-03-08T07:30:00Z', '2026-03-07', 'Sat', 'the evening before the clocks go forward'],
  ['Pacific/Auckland', '2026-04-04T11:30:00Z', '2026-04-05', 'Sun', 'the night in which they go back'],
  ['Europe/Stockholm', '2026-10-25T22:30:00Z', '2026-10-25', 'Sun', 'the end of a day of 25 hours'],
  ['America/Santiago', '2026-09-06T04:30:00Z', '2026-09-06', 'Sun', 'a day without a midnight'],
])('days are local in %s at %s: %s, %s, %s', async (zone, moment, day, weekday) => {
  await travelTo(zone, moment);
  const { dispatch, getState } = await signedInStore('new@example.com');
  await dispatch(saveSteps_noState({ steps: 1200, date: new Date(moment) }));
  // One workout is missed, one is for today, and days 6 and 7 lie on either side of the end of the
  // upcoming list: that list stops at day 6, while its count of 3 includes day 7.
  for (const ahead of [-1, 0, 6, 7]) await dispatch(planWorkout({ activity: 'Yoga', date: addDays(day, ahead) }));
  await Promise.all([dispatch(updateCalendar()), dispatch(loadUpcomingActivities()), dispatch(loadMissedActivities())]);

  const { training, home } = getState();
  expect(training.dates[training.todayIndex ?? -1]).toMatchObject({ key: day, weekday });
  const steps = training.dates
    .slice(1)
    .map(({ key }, at) => Date.parse(key) - Date.parse(training.dates[at]?.key ?? ''));
  // A key without a time is parsed as UTC, where a day has 86,400,000 ms whatever the local clocks
  // do. A single value in the set therefore means that no date is skipped or repeated.
  expect(new Set(steps)).toEqual(new Set([86_400_000]));
  expect([training.dates[0]?.weekday, training.dates.at(-1)?.weekday]).toEqual(['Mon', 'Sun']);
  // The planned workout precedes the steps, as `inDayOrder` puts plans first.
  expect(training.calendarNotations[day]?.map(({ type }) => type)).toEqual(['workout', 'steps']);
  expect(home.upcomingActivities.map(({ data }) => data.date)).toEqual([day, addDays(day, 6)]);
  expect(home).toMatchObject({ upcomingActivitiesCount: 3, missedActivitiesCount: 1 });
});

test('the strip is built anew only on a new day', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(updateCalendar());
  await dispatch(updateCalendar());
  // The second call returned early, since the date at `todayIndex` was still today.
  expect(await sandbox.requests('diary/days')).toHaveLength(1);

  const tomorrow = addDays(today(), 1);
  // Without a zone the text is read as local time, so this is one minute past the member's own
  // midnight.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(`${tomorrow}T00:01`).getTime());
  await dispatch(updateCalendar());
  clock.mockRestore();
  // Reads the raw field, because the clock is back by now and `selectChosenDay` would reject a
  // choice made tomorrow.
  expect(getState().training.selectedDate).toBe(tomorrow);
});

test('the month view keeps the counts of all its months, and leaves the strip as it was', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(updateCalendar());
  const { dates } = getState().training;
  await dispatch(updateFullCalendar(today()));
  // 62 days always reach at least two months back. From 15 May that is 14 March: February to April
  // joins April to June, and the span held runs from 1 February to 30 June.
  await dispatch(updateFullCalendar(addDays(today(), -62)));
  const { training } = getState();
  // Checks for the very same array, so the month view has not even rebuilt the strip.
  expect(training.dates).toBe(dates);
  expect(training.months).toEqual([monthSpan(addDays(today(), -62), 1)[0], monthSpan(today(), 1)[1]]);
  // Tomorrow lies outside the months of the second load, so its counts can only have been kept
  // from before.
  expect(training.diary[addDays(today(), 1)]).toEqual({ planned: 1 });
});

test('counts of the strip that come late leave those of a month that was opened meanwhile', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(updateCalendar());
  await sandbox.rule({ path: 'diary/days', delayMs: 300 });
  const late = dispatch(diaryOverview());
  // The span of the late request is fixed once it has been sent. Opening the months any earlier
  // could widen it, and nothing would be left to protect.
  await eventually(async () => expect(await sandbox.requests('diary/days')).toHaveLength(2));
  await dispatch(updateFullCalendar(addDays(today(), -62)));
  const { diary } = getState().training;
  await late;
  expect(getState().training.diary).toEqual(diary);
});

test.each([
  ['strip', () => updateCalendar()],
  ['month view', () => initFullCalendar(today())],
])(
  'a day chosen while the counts of the %s load stays chosen, with its entries, until the day is over',
  async (_, open) => {
    const { dispatch, getState } = await signedInStore();
    const yesterday = addDays(today(), -1);
    await sandbox.rule({ path: 'diary/days', delayMs: 200 });
    // Not awaited, so that the choice below falls into the wait for the counts. `updateCalendar`
    // has selected today before that wait and must not do so again after it.
    const opening = dispatch(open());
    await dispatch(selectCalendarDate(yesterday));
    await opening;
    expect(selectChosenDay(getState())).toBe(yesterday);
    // With the counts still on their way, `reloadSelectedDay` asks for the entries instead of
    // taking the day for empty.
    expect(getState().training.calendarNotations[yesterday]?.length).toBeGreaterThan(0);

    const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(`${addDays(today(), 1)}T00:01`).getTime());
    expect(selectChosenDay(getState())).toBeUndefined();
    clock.mockRestore();
  },
);

test("today's entries arrive when the counts only come at a retry", async () => {
  const { dispatch, getState } = await signedInStore();
  await sandbox.rule({ path: 'diary/days', status: 500 });
  await dispatch(updateCalendar());
  // `updateCalendar` ends after the first failed try and leaves the retries running, so the
  // entries may need a moment.
  await eventually(() => expect(getState().training.calendarNotations[today()]?.length).toBeGreaterThan(0));
});

test('a day that was emptied while another was selected does not show its old entries', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  const yesterday = addDays(today(), -1);
  await dispatch(saveSteps_noState({ steps: 5, date: yesterday }));
  await dispatch(updateCalendar());
  await dispatch(notationsForDate(yesterday));
  const id = getState().training.calendarNotations[yesterday]?.[0]?.data.id;
  await dispatch(deleteNotation('steps', { id }));
  await dispatch(diaryOverview());
  // By now the day has neither counts nor held entries. Had the old entries stayed, their number
  // alone would make `reloadSelectedDay` ask for the day again.
  await dispatch(selectCalendarDate(yesterday));
  expect(getState().training.calendarNotations[yesterday]).toEqual([]);
});

// In the first case the rest is all performed and keeps its order behind the plan. In the second,
// skipped and performed are mixed, so the workout moves ahead of the feeling.
test.each([
  ['steps performed,workout performed,feeling planned', 'feeling,steps,workout'],
  ['feeling skipped,workout performed', 'workout,feeling'],
])('%s is listed as %s', (sent, listed) => {
  const day = sent.split(',').map((text) => ({ type: text.split(' ')[0], data: { status: text.split(' ')[1] } }));
  expect(inDayOrder(day as NotationRecord[]).map(({ type }) => type)).toEqual(listed.split(','));
});
