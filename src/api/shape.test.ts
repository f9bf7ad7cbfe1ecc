/*
 * Runs `readShape` over a table of small replies, each row giving a shape, a value and what should
 * come out of it. An `undefined` at the end of a row means that the whole value was turned down,
 * while a shorter list means that just the bad entries were dropped. The table compares with
 * `toEqual`, which can't tell a copy from the original, so a test of its own checks identity.
 */
import { day, listOf, mapOf, maybe, number, readShape, recordOrJson, type Shape } from './shape';

const user = { id: 1 };
const comment: Shape = { user: { id: 'present' } };

test.each<[name: string, shape: Shape, value: unknown, read: unknown]>([
  ['a list is no record', 'record', [], undefined],
  ['a member must have its shape', comment, { user: null }, undefined],
  ['a list must be there', { comments: listOf(comment) }, {}, undefined],
  ['an entry without its shape is left out', listOf(comment), [{ user }, null, {}, 'x', { user: {} }], [{ user }]],
  ['a list may be lacking', { tips: maybe(listOf('record')) }, { id: 1 }, { id: 1 }],
  ['null is an empty list', { tips: listOf('record') }, { tips: null }, { tips: [] }],
  ['null is an empty map', { tips: mapOf('record') }, { tips: null }, { tips: {} }],
  [
    'null is nothing where a list may be lacking',
    { tips: maybe(listOf('record')) },
    { id: 1, tips: null },
    { id: 1, tips: undefined },
  ],
  ['an empty map arrives as a list', mapOf('record'), [], {}],
  ['a map keeps its sound entries', mapOf(listOf('record')), { a: [{}], b: 1 }, { a: [{}] }],
  ['something else can stand in', { tips: maybe(listOf('record'), []) }, { tips: 'none' }, { tips: [] }],
  ['an id is a number or a text', listOf({ id: 'id' }), [user, { id: 'a1' }, { id: {} }], [user, { id: 'a1' }]],
  ['a number may come as a text', listOf(number), [1, '2.5', '', null, {}], [1, 2.5]],
  ['a record may come as JSON text', listOf(recordOrJson), [user, '{"id":1}', '[]', 'odd'], [user, user]],
  [
    'a day is a date',
    listOf(day),
    ['2026-03-01', '2026-03-01 18:30:00', '', 'odd', 7],
    ['2026-03-01', '2026-03-01 18:30:00'],
  ],
  ['shapes nest', listOf({ laps: maybe(listOf('record')) }), [{ laps: [{}, 0] }, { laps: 1 }], [{ laps: [{}] }, {}]],
])('%s', (_name, shape, value, read) => expect(readShape(value, shape)).toEqual(read));

// `toBe` asks for the very same object. `listOf` returns the list it was given when no entry
// changed, and `readMembers` copies a record at the first member that differs. The lacking `more`
// reads as undefined, just as it was, so it causes no copy.
test('a sound reply is handed over as it is', () => {
  const reply = { comments: [{ user, tips: [{}] }] };
  const shape: Shape = { comments: listOf({ user: 'record', tips: maybe(listOf('record')) }), more: maybe('list') };
  expect(readShape(reply, shape)).toBe(reply);
});
