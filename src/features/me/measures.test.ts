/*
 * Covers the way of a measure from typing to storage, then the history and its periods.
 */
import { toDay } from '@/lib/days';
import { keepMeasure, toFields, toMeasures } from './measureFields';
import { changesOf, daysOf } from './measureHistory';

test.each([
  ['12,5', '12.5'],
  ['1.2.3.4', '1.234'],
  ['007', '7'],
  ['0.5', '.5'],
  ['0', ''],
  ['', '0'],
  ['x', '0'],
])('the field of a measure turns %j into %j', (typed, kept) => expect(keepMeasure(typed)).toBe(kept));

const points = [
  { id: 1, name: 'Waist' },
  { id: 2, name: 'Hips' },
];
/**
 * Point 9 is not among `points`, so it stands for one that is no longer offered.
 */
const stored = [
  { measure_id: 1, value: 100, comment: 'Before lunch' },
  { measure_id: 9, value: 38 },
];

test('an edited comment leaves the centimetres behind whole inches as they were', () => {
  const fields = toFields(stored, 'inch');
  // 100 × 0.3937 = 39.37, shown as 39. Converted back, that would be about 99.06, so the stored
  // 100 has to be kept for a text that has not changed.
  expect(fields[1]?.text).toBe('39');
  const edited = { ...fields, 1: { text: '39', comment: 'After lunch' } };
  expect(toMeasures(edited, points, stored, 'inch')).toEqual([
    { measure_id: 1, value: 100, comment: 'After lunch' },
    { measure_id: 9, value: 38 },
  ]);
  const sent = toMeasures({ 1: { text: '10', comment: '' } }, points, [], 'inch');
  expect(sent[0]?.value).toBeCloseTo(25.40005, 5);
  expect(toFields(sent)[1]?.text).toBe('25.4');
  // The field shows 25.4, yet the unrounded value comes back because the text is the same.
  expect(toMeasures(toFields(sent), points, sent)).toEqual(sent);
});

test('what is empty, zero or a lone point is not sent, and nothing that is no longer offered gets lost', () => {
  const field = (text: string) => ({ text, comment: 'Hm' });
  // A 0 and a lone point are both dropped, even with a comment.
  const typed = { 1: field('0'), 2: field('.') };
  expect(toMeasures(typed, points, [], 'cm')).toEqual([]);
  expect(toMeasures({ 2: field('.5') }, points, [])).toEqual([{ measure_id: 2, value: 0.5, comment: 'Hm' }]);
  expect(toMeasures(toFields(stored), [], stored)).toMatchObject(stored);
});

test('a history is listed newest first, each value with its change', () => {
  const values = [80, '82', 'x', 81].map((value, index) => ({ date: `2024-05-0${index + 1}`, value }));
  const changes = changesOf({ id: 1, name: 'Waist', values });
  // In order of date: 80 has no change, 82 adds 2, 'x' counts as 0 and takes away 82, and 81 adds
  // 81.
  expect(changes.map(({ value, change }) => [value, change])).toEqual([
    [81, 81],
    [0, -82],
    [82, 2],
    [80, 0],
  ]);
});

test('periods are counted from today, also in an app that was started the day before', () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 31, 23, 59) });
  // There is no 31 February, so three months back ends on the 29th, the last day of that month in
  // 2024.
  expect(daysOf('statistics.last_three_months')).toEqual(['2024-02-29', '2024-05-31']);
  expect(daysOf('statistics.last_year')).toEqual(['2023-01-01', '2023-12-31']);
  // One minute passes midnight into 1 June, and the end of the period has to follow.
  jest.advanceTimersByTime(60_000);
  expect(daysOf('statistics.this_year')).toEqual(['2024-01-01', toDay(Date.now())]);
  expect(toDay(Date.now())).toBe('2024-06-01');
  jest.useRealTimers();
});
