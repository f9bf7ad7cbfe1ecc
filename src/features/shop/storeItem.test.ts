/*
 * Checks the texts that a product gets in the shop: its start against a fixed clock, its minutes
 * and level, and the fields that come under two names. The last case sends a raw record through
 * `readShape` first, so it covers the reading as well.
 */
import { travelTo } from '@test/travel';
import { readShape } from '@/api/shape';
import { type ProductRecord, productShape } from '@/api/shop/records';
import { kindOf, levelOf, minutesOf, pictureOf, startOf } from './storeItem';

const course = { id: 1, name: 'Hills', product_type: 'course', prerequisites: [], tags: [] } as ProductRecord;

test.each([
  ['2026-03-16', 'Starts in 4 days'],
  ['2026-03-12', 'Starts in 14 hours'],
  ['2026-03-11', ''],
  [undefined, ''],
])('on 11 March at ten, a course that starts on %s says "%s"', async (start_date, text) => {
  // Zone and moment are both fixed, because a bare date means midnight local time: from ten on the
  // 11th to the start of the 12th is 14 hours.
  await travelTo('Europe/Stockholm', '2026-03-11T10:00:00+01:00');
  expect(startOf({ ...course, start_date }, Date.now())).toBe(text);
});

test('minutes have one decimal at most, and levels come as numbers or words', () => {
  // 1000 / 60 is 16.67 and rounds to 16.7, while 1500 / 60 is 25 and gets no ".0".
  expect([1000, 1500].map((seconds) => minutesOf({ ...course, workout: { seconds } }))).toEqual(['16.7 min', '25 min']);
  expect([levelOf({ ...course, level: 2 }), levelOf({ ...course, type: 'course', level: 'medium' })]).toEqual([
    'Medium',
    'Medium',
  ]);
});

test('a list may spell its products as the storefront does', () => {
  const sent = { id: 1, name: 'Hills', type: 'workout', image: '/hills.jpg', level: 'hard' };
  const read = readShape(sent, productShape) as ProductRecord;
  expect([kindOf(read), pictureOf(read), levelOf(read)]).toEqual(['workout', '/hills.jpg', 'Advanced']);
});
