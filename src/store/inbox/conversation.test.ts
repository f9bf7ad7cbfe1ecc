/*
 * Checks how `withMessages` merges a newest page into held messages: deletions, overlaps and gaps.
 */
import { withMessages } from './conversation';

/**
 * Ids run down from `newest` to `oldest`, both included: `page(14, 5)` holds ten messages.
 */
const page = (newest: number, oldest: number) => ({
  messages: Array.from({ length: newest - oldest + 1 }, (_, index) => ({
    id: newest - index,
    timestamp: '2026-03-18 09:05:00',
    sender: { id: 5, name: 'Alex', image: null },
    message: 'Hi',
  })),
  next_start: 10,
  messages_count: newest,
});

test('a poll takes out what was deleted, and the older messages stay', () => {
  // Holds 24 to 5, with older ones starting at 20.
  const held = withMessages(
    withMessages(undefined, page(24, 15), 0, true),
    { ...page(14, 5), next_start: 20 },
    10,
    false,
  );
  const { messages, ...rest } = page(25, 15);
  const polled = withMessages(held, { ...rest, messages: messages.filter(({ id }) => id !== 20) }, 0, false);
  const ids = polled.messages.map(({ id }) => id);
  // Ten from the poll (25 to 15 without 20) and ten older ones.
  expect([ids.length, ids[0], ids.includes(20), ids.at(-1)]).toEqual([20, 25, false, 5]);
  // One deletion moves the older messages up by one: 20 - 1.
  expect(polled.next_start).toBe(19);
});

test.each([
  ['joins what is held', 17, [17, 5]],
  ['leaves no gap when more was written than a page holds', 30, [30, 21]],
])('the newest page %s', (_what, newest, [first, last]) => {
  // Held are 14 to 5. The page 17 to 8 overlaps, so 7 to 5 stay; 30 to 21 shares nothing and
  // replaces them.
  const held = withMessages(undefined, page(14, 5), 0, true);
  const ids = withMessages(held, page(newest, newest - 9), 0, false).messages.map(({ id }) => id);
  expect([ids[0], ids.at(-1)]).toEqual([first, last]);
});
