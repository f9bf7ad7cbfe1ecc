/*
 * Pins down the edge cases of the address, number and day helpers: odd typing in number fields,
 * addresses that look like something else, and days around clock changes and year ends.
 */
import { isLoopback, isSafeLink, withoutQueries } from './addresses';
import { addDays, daysBetween, mondayOf, toDay } from './days';
import { keepDecimal, keepWhole, parseDecimal } from './numbers';

// "1e3" gives null although `Number` would read it, because the pattern admits only digits and one
// point.
test.each([
  ['72,5', 72.5],
  [' 12.05 ', 12.05],
  ['0', 0],
  ['.5', 0.5],
  ['.', null],
  ['', null],
  ['1.2.3', null],
  ['1e3', null],
])('parseDecimal(%j) is %j', (text, expected) => expect(parseDecimal(text)).toBe(expected));

// Only the first comma becomes a point and later ones are dropped: "1,2,3" turns into "1.2,3" and
// then "1.23".
test.each([
  ['72,5', '72.5'],
  ['72.5.', '72.5'],
  ['7.2.5', '7.25'],
  ['1,2,3', '1.23'],
  ['1.2.3.4', '1.234'],
  ['80 kg', '80'],
])('a number field turns %j into %j', (typed, kept) => expect(keepDecimal(typed)).toBe(kept));

test.each(['8,200', '8.200', '8 200'])('a field for whole numbers reads %j as 8200', (typed) =>
  expect(keepWhole(typed)).toBe('8200'),
);

// With a blank in front no scheme is found, since the pattern starts at the first character with a
// letter.
test.each([
  ['https://example.com/a', true],
  ['MAILTO:a@example.com', true],
  ['tel:+4612345', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['file:///etc/passwd', false],
  ['//example.com', false],
  ['otherapp://open', false],
])('isSafeLink(%j) is %j', (address, expected) => expect(isSafeLink(address)).toBe(expected));

// What stands before an "@" is not the host, and a backslash ends the host, so the last two both
// give example.com.
test.each([
  ['http://marvo.localhost:8080/api/', true],
  ['http://127.0.0.1/', true],
  ['http://localhost.example.com/', false],
  ['http://localhost@example.com/', false],
  ['http://example.com\\@localhost/', false],
])('isLoopback(%j) is %j', (address, expected) => expect(isLoopback(address)).toBe(expected));

test('a reported text keeps its addresses but not their queries', () => {
  // "Why?" keeps its question mark, because a query needs a "=" before the next blank.
  expect(withoutQueries('Why? POST https://a.example/v3/oauth/token?password=p+1&x=2 failed')).toBe(
    'Why? POST https://a.example/v3/oauth/token failed',
  );
});

test('days are counted on the calendar, also over clock changes and year ends', () => {
  expect(toDay(new Date(2026, 2, 1, 23, 59))).toBe('2026-03-01');
  expect(toDay('2026-03-01')).toBe('2026-03-01');
  expect(addDays('2026-12-31', 1)).toBe('2027-01-01');
  expect(daysBetween('2026-03-01', '2026-04-01')).toBe(31);
  expect(daysBetween('2026/03/01', '2026-04-01 08:00')).toBe(31);
  // 1 November 2026 is a Sunday, day 0, so (0 + 6) % 7 goes back six days.
  expect(mondayOf('2026-11-01')).toBe('2026-10-26');
});
