/*
 * Checks how lengths of time, dates and message times are written, with the expected texts in
 * English. Most cases sit on a boundary where a part appears, disappears or changes unit.
 */
import { dateText } from './dates';
import { defineChatTime, formatDuration, formatNotationDuration, hoursText, restText } from './times';

// 59.5 is rounded to 60 before it is split, which gives "1 min" and not "60 sec". 3601 stays at 60
// minutes because there is no hours part.
test.each([
  [0, ''],
  [45, '45 sec'],
  [59.5, '1 min'],
  [3601, '60 min 1 sec'],
  [-61, ''],
  [undefined, ''],
])('formatDuration(%j) is %j', (seconds, expected) => expect(formatDuration(seconds)).toBe(expected));

test('every way to write a time leaves out the parts that are empty', () => {
  // A missing or empty unit counts as seconds.
  for (const unit of ['seconds', undefined, null, '']) {
    // 3659 is over 60, so it is floored to 60 minutes, while exactly 60 stays in seconds. The
    // arrow function keeps map's index from arriving as the unit.
    expect([3659, 60, 0].map((value) => formatNotationDuration(value, unit))).toEqual(['60 min', '60 seconds', '-']);
  }
  expect([3600, 3725].map(hoursText)).toEqual(['1h\u00a000m', '1h\u00a002m 05s']);
  expect([65, 45, 120, 0].map(restText)).toEqual(['Rest 1m 05s', 'Rest 45s', 'Rest 2m', 'Rest']);
});

test.each([undefined, null, '', 'soon', {}, Number.NaN])('the date %j gives no text', (date) => {
  expect(dateText(date as string, 'D MMMM')).toBe('');
});

describe('on 2 February 2026 at 16:35', () => {
  // Months count from 0, so 1 is February. void drops the returned object, since a Jest hook may
  // return only a promise or nothing.
  beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 1, 2, 16, 35) }));

  // One row for each step of age: a time 3 minutes ahead is held at 0, 59 minutes is still under
  // an hour, and 90 minutes gives the clock time. After that come the weekday within 7 days, the
  // day and month within 365 days, and the full date.
  test.each([
    ['2026-02-02 16:38', '0 min'],
    ['2026-02-02 15:36', '59 min'],
    ['2026-02-02 15:05', '15:05'],
    ['2026-01-30 12:00', 'Fri'],
    ['2026-01-03 12:00', '3 jan.'],
    ['2024-12-29 12:00', '2024-12-29'],
  ])('a message of %s reads %j', (time, expected) => expect(defineChatTime(time, Date.now())).toBe(expected));
});
