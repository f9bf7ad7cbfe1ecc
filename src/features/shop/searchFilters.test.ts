/*
 * Checks the duration filter and the making of a catalogue search. The first test plays a chain of
 * presses, each on the span that the last one left. The second runs a table of texts, filters and
 * page types through searchFor and countFilters.
 */
import { countFilters, noFilters, searchFor, toggleDuration } from './searchFilters';

test('the presses of the duration buttons stretch, cut and end the span', () => {
  const presses = [1, 3, 3, 1, 2, 4, 0, 2];
  let held: ReturnType<typeof toggleDuration>;
  // 1 starts the span [1, 1], 3 stretches it to [1, 3], and 3 again, now at its edge, cuts it to
  // [1, 2].
  const spans = presses.map((pressed) => {
    held = toggleDuration(held, pressed);
    return held;
  });
  expect(spans).toEqual([[1, 1], [1, 3], [1, 2], [2, 2], undefined, [4, 4], [0, 4], [0, 2]]);
});

/**
 * These are positions in durationIntervals: interval 1 starts at 10 minutes and interval 3 ends at
 * 30, hence 600 and 1800 seconds below.
 */
const duration = [1, 3] as const;

test.each([
  ['', noFilters, 'workout', undefined, 0],
  ['core', noFilters, 'workout', { type: 'workout', search: { searchstring: 'core' } }, 0],
  ['', { ...noFilters, type: 'program' }, undefined, { type: 'program', search: {} }, 1],
  [
    '',
    { ...noFilters, duration },
    'workout',
    { type: 'workout', search: { min_duration: 600, max_duration: 1800 } },
    1,
  ],
  [
    '',
    { ...noFilters, duration: [4, 4] as const },
    'workout',
    { type: 'workout', search: { min_duration: 1800, max_duration: 0 } },
    1,
  ],
  ['', { ...noFilters, duration }, undefined, undefined, 0],
  [
    '',
    { ...noFilters, duration, tags: [816, 6], equipment: false },
    'program',
    { type: 'program', search: { tags: [816, 6], equipment: false } },
    3,
  ],
])('"%s" with %j on a page of %s asks for %j', (text, filters, type, search, count) => {
  // A duration without workouts is neither asked for nor counted. Equipment set to false does
  // count, so the last row has 3 with its two tags.
  expect([searchFor(text, filters, type), countFilters(filters, type)]).toEqual([search, count]);
});
