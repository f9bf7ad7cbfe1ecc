/*
 * Pins down the texts and the course status that product cards show, with cases placed right at
 * the limits where a result changes.
 */
import { playEdition } from '@test/device';
import { travelTo } from '@test/travel';
import { setDateLocale } from '@/i18n/dates';
import { courseDates, infoLine, plainText, priceText, timeToStart } from './productFacts';

test('a course without an end has a dash where the language writes one', async () => {
  await setDateLocale('de');
  expect(courseDates({ start_date: '2026-05-03' })).toBe('3. Mai –');
  // The locale outlives the test, so English is put back for the expectations that follow.
  await setDateLocale('en');
});

// A workout with a length shows that alone, so its count of 3 is ignored. Zero seconds falls
// through to the counts, where zero is dropped as well.
test.each([
  [{ product_type: 'workout', workout: { seconds: 3600 }, workout_count: 3 }, '60 min'],
  [{ product_type: 'workout', workout: { seconds: 0 }, length_in_weeks: 0 }, ''],
  [{ product_type: 'program', length_in_weeks: 1, workout_count: 0, task_count: 3 }, '1 Week · 3 Tasks'],
  [{ product_type: 'program', workout_count: 1, task_count: 1 }, '1 Workout · 1 Task'],
] as const)('%j reads "%s"', (product, text) => expect(infoLine(product)).toBe(text));

test.each([
  [{ purchased: true, billing_info: { type: 'free' } }, 'Already activated', 'Already activated'],
  [{ billing_info: { type: 'free' } }, 'Included', ''],
  [{ billing_info: { type: 'direct', cost: 795, currency: 'SEK' } }, '795 SEK', '795 SEK'],
  [{ billing_info: { type: 'subscription' } }, 'Subscription', 'Subscription'],
  [{ billing_info: { type: 'direct' } }, 'Coming soon', 'Coming soon'],
] as const)('%j costs "%s", and in Fendra "%s"', async (product, text, inFendra) => {
  expect(priceText(product)).toBe(text);
  playEdition('fendra');
  // Imported after the edition has been switched, unlike the function used above.
  expect((await import('./productFacts')).priceText(product)).toBe(inFendra);
  playEdition('pelno');
});

test.each([
  ['2026-05-03', '2026-06-07', '3 May - 07 Jun'],
  ['2026-05-03', undefined, '3 May -'],
  [undefined, '2026-06-07', ''],
])('a course from %s to %s reads "%s"', (start_date, end_date, text) =>
  expect(courseDates({ start_date, end_date })).toBe(text),
);

// Differences count whole units. A start 7 days and 23 hours away is still soon, one 8 full days
// away is not, though both round to "8 days". An end 23 hours ago leaves the course ongoing, and
// 24 hours ago ends it.
test.each([
  ['2026-03-11T10:00:00', undefined, { countdown: 'A few seconds', isSoon: true }],
  ['2026-03-11T09:59:58', undefined, { status: 'ongoing' }],
  ['2026-03-19T09:00:00', undefined, { countdown: '8 days', isSoon: true }],
  ['2026-03-19T10:00:00', undefined, { countdown: '8 days', isSoon: false }],
  ['2026-03-01', '2026-03-10T11:00:00', { status: 'ongoing' }],
  ['2026-03-01', '2026-03-10T10:00:00', { status: 'ended' }],
  ['2026-03-12', '2026-03-01', { countdown: '14 hours', isSoon: true, status: 'ended' }],
  ['soon', 'later', {}],
])('on 11 March at ten, a course from %s to %s shows %j', async (start, end, shown) => {
  // The cases carry no offset and are read in local time, so the zone must be set along with the
  // clock.
  await travelTo('Europe/Stockholm', '2026-03-11T10:00:00+01:00');
  // `toEqual` passes over keys that are undefined, so a `status` without a value needs no mention
  // in the cases.
  expect(timeToStart(start, end, Date.now())).toEqual(shown);
});

test('a card shows no marks of Markdown, and leaves an address as it is', () => {
  expect(plainText('# Hi\n\n- **Strong** [plan](https://x.y)\n- steps')).toBe('Hi Strong plan steps');
  // The underscore between letters stays because there is no word boundary beside it.
  expect(plainText('_Ask_ __Anna__: anna_berg@example.com')).toBe('Ask Anna: anna_berg@example.com');
});
