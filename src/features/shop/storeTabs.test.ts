/*
 * Checks the order of the store's tabs and the filter topics of one kind, edition by edition,
 * against the same offer.
 */
import { playEdition } from '@test/device';

/**
 * "course" stands here twice and "text" is no store kind, so every row also tests that repeats and
 * unknown kinds are dropped. Fendra's row keeps the order of this list.
 */
const offered = ['ptonline', 'text', 'course', 'workout', 'course', 'knowledge'];

test.each([
  ['pelno', ['workout', 'course', 'knowledge', 'ptonline'], ['where']],
  ['vollaro', ['knowledge', 'ptonline', 'workout', 'course'], ['where']],
  ['marvo', ['workout', 'course', 'knowledge', 'ptonline'], ['where', 'duration']],
  ['fendra', ['ptonline', 'course', 'workout', 'knowledge'], ['where']],
] as const)('the store of %s has the tabs %j, and filters its texts by %j', async (edition, kinds, topics) => {
  playEdition(edition);
  const { filterTopics, kindsInOrder } = await import('./storeTabs');
  expect([kindsInOrder(offered), filterTopics('knowledge')]).toEqual([kinds, topics]);
  playEdition('pelno');
});
