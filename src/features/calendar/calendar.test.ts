/*
 * Checks the texts, figures and groupings that the diary calendar is built from. The clock is
 * fixed and the language set to English, so relative dates and wording come out the same each
 * time. Small builders make entries, workouts and class bookings dated today unless a test gives
 * another date.
 */
import type { Participation } from '@/api/booking/chain/records';
import type { NotationRecord } from '@/api/diary/records';
import { setLocale } from '@/i18n/strings';
import { calcBookingArrayIndex } from '@/store/booking/chain/ownBookings';
import { formatDate, formatDurationInMinAndSec, formattedDuration, formatWorkoutDate } from './dateTexts';
import { type CardData, cardTitle } from './entries';
import { figuresOf, statsOf } from './figures';
import { noteTexts } from './noteTexts';
import { daySections, withBookedClasses } from './sections';

const TODAY = '2026-05-21';

beforeAll(() => setLocale('en'));
// Late on a Thursday, when it is Friday in UTC for anyone west of it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 21, 23, 30) }));

/**
 * `data` is spread last, so a test can replace the date, even with undefined.
 */
const entry = (type: string, data: object) => ({ type, data: { date: TODAY, ...data } }) as NotationRecord;
const workout = (data: Partial<CardData>): CardData => ({ date: TODAY, activity: 'Running', ...data });
const place = (activityType: string, center: number | string, id: number | string, date = TODAY): Participation => ({
  state: 'BOOKED',
  duration: 45,
  booking: { bookingId: { center, id }, activity: { activityType, name: '' }, date },
});

// The two patterns differ for older days: 17 May is "4 days ago" in a plain text but a date on a
// workout, and in March the plain text names only the month. Another year gives the full date in
// both.
test.each([
  [TODAY, /^today$/i, /^today$/i],
  ['2026-05-20', /^yesterday$/i, /^yesterday$/i],
  ['2026-05-18', /^monday$/i, /^monday$/i],
  ['2026-05-17', /^4 days ago$/i, /^17 May$/],
  ['2026-05-30', /^30 May$/, /^30 May$/],
  ['2026-03-03', /^march$/i, /^3 Mar$/],
  ['2025-05-21', /^2025-05-21$/, /^2025-05-21$/],
])('%s reads %s, and %s on a workout', (day, plain, onWorkout) => {
  expect(formatDate(day, TODAY)).toMatch(plain);
  expect(formatWorkoutDate(day, TODAY)).toMatch(onWorkout);
});

test('lengths of time', () => {
  // Seconds are rounded before they are split: 59.6 becomes 60 and reads "1 m", while 0.2 becomes
  // 0 and gives an empty text.
  expect([125.4, 120, 59.6, 0.2].map(formatDurationInMinAndSec)).toEqual(['2 m 5 s', '2 m', '1 m', '']);
  // Only the largest unit is told, rounded down: 3700 seconds are "1 hour", and 200,000, about 2.3
  // days, are "2 days".
  expect([0, 59, 3700, 200_000].map((s) => formattedDuration(0, s * 1000))).toEqual([
    'Now',
    '59 seconds',
    '1 hour',
    '2 days',
  ]);
});

test('gym cardio on a single machine is named after the machine', () => {
  const cardio = (...names: string[]) =>
    cardTitle({
      ...entry('workout', {
        type: 'cardiogym',
        activity: 'Gym cardio',
        cardiogym_activities: names.map((activity) => ({ activity })),
      }).data,
    });
  expect([cardio('Rowing'), cardio('Rowing', 'Cycling'), cardio()]).toEqual(['Rowing', 'Gym cardio', 'Gym cardio']);
});

// Minutes are cut and not rounded, so 3659 seconds read "60 min", while distance is rounded from
// 10.26 to 10.3. With the score shown, the calories are left out even when the score is 0.
test.each<[Partial<CardData>, boolean, string[]]>([
  [{ duration: 3659, duration_unit: 'seconds', distance: 10.26, kcal: 300 }, false, ['60 min', '10.3 km', '300 kcal']],
  [{ duration: 60, duration_unit: 'seconds', distance: 0, kcal: 0 }, false, ['60 seconds']],
  [{ duration: 0, kcal: 300, score: 12 }, true, [expect.stringMatching(/^12 [a-z]/)]],
  [{ kcal: 300, score: 0 }, true, []],
  [{}, false, []],
])('the figures of %j, with the score %s', (data, showScore, expected) => {
  expect(figuresOf(workout(data), showScore).map(({ text }) => text)).toEqual(expected);
});

test.each<[Partial<CardData>, unknown[]]>([
  [{ distance: 5.2, pace: '05:30', kcal: 300 }, [5.2, '05:30']],
  [{ distance: 0, pace: '00:00', pulse_average: 120, kcal: 300 }, [0, 300]],
  [{ distance: 3, pace: '00:00', kcal: 300 }, [300]],
  [{}, []],
])('the columns of %j', (data, values) => expect(statsOf(workout(data)).map(({ value }) => value)).toEqual(values));

// 80 kg are about 176.37 lb, shown as 176.4, and a change of 1 kg as 2.2. The injury starts on 19
// May, counted as day 1, so 21 May is day 3.
test.each([
  ['weight', { value: 80, change: 1 }, 'lbs', '176.4 (+2.2 lb)'],
  ['weight', { value: 80, change: -0.4 }, 'kg', '80 (-0.4 kg)'],
  ['weight', { value: 80 }, 'kg', '80 kg'],
  ['weight', { value: 0 }, 'kg', undefined],
  ['injury', { value: 'rest', start_date: '2026-05-19', days: 13 }, 'kg', 'Day 3 of 13'],
])('a %s of %j in %s reads %j', (type, data, unit, text) => {
  expect(noteTexts(entry(type, data), TODAY, unit)?.value).toBe(text);
});

// Each id is the entry's position in the list. A planned entry without a date stays planned, one
// with an unreadable date falls among the rest, and one from yesterday is missed. A skipped entry
// also goes to the rest.
test('a day is split into missed, performed, planned and the rest', () => {
  const entries = [
    { status: 'skipped' },
    { status: 'planned' },
    { status: 'planned', date: undefined },
    { status: 'planned', date: 'soon' },
    { status: 'performed' },
    { status: 'planned', date: '2026-05-20' },
    {},
  ].map((data, id) => entry('workout', { id, ...data }));
  expect(
    daySections(entries, [], TODAY).map((section) => [section.name, ...section.entries.map(({ data }) => data.id)]),
  ).toEqual([
    ['missed', 5],
    ['performed', 4],
    ['planned', 1, 2],
    ['notations', 0, 3, 6],
  ]);
  // A booked class alone is enough to bring up the planned section, with no diary entry in it.
  expect(daySections([], [place('CLASS', 1, 1)], TODAY).map(({ name }) => name)).toEqual(['planned']);
});

test('booked classes count as planned, in a copy of the counts', () => {
  // Frozen at both levels, so writing to the given counts instead of a copy would throw.
  const diary = Object.freeze({ [TODAY]: Object.freeze({ performed: 1 }) });
  // The two classes today give `planned: 2`; the one in 2030, a day the diary does not hold, adds
  // no key.
  const classes = [place('CLASS', 1, 1), place('CLASS', 1, 2), place('CLASS', 1, 3, '2030-01-01')];
  expect(withBookedClasses(diary, classes)).toEqual({ [TODAY]: { performed: 1, planned: 2 } });
});

test('a booking is found by centre and id, in the list of its kind', () => {
  const lists = {
    userBookings: [place('CLASS', 1, 1), place('CLASS', 1, 2), place('CLASS', 2, 7)],
    personalBookings: [place('STAFF_BOOKING', 1, 7), place('COURSE', 2, 7)],
  };
  // Ids match across text and number. The course is second among the personal bookings, giving 1,
  // and the class third in its own list, giving 2. Centre 1 with id 1 exists only as a class, so
  // the staff booking gives -1. No booking at all gives 0.
  const sought = [place('COURSE', '2', '7'), place('CLASS', 2, 7), place('STAFF_BOOKING', 1, 1), undefined];
  expect(sought.map((held) => calcBookingArrayIndex(held?.booking, lists))).toEqual([1, 2, -1, 0]);
});
