/*
 * Checks how `withMessages` merges a newly polled newest page into a conversation that is already
 * held, judged by the first and last ids of the result.
 */
import { withMessages } from './conversation';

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

test.each([
  ['joins what is held', 17, [17, 5]],
  ['leaves no gap when more was written than a page holds', 30, [30, 21]],
])('the newest page %s', (_what, newest, [first, last]) => {
  const held = withMessages(undefined, page(14, 5), 0, true);
  // With newest 17 the page brings ids 17 to 8. Ids 14 to 8 are held already, so only 17, 16 and
  // 15 go in front, and the list runs from 17 to 5.
  const ids = withMessages(held, page(newest, newest - 9), 0, false).messages.map(({ id }) => id);
  expect([ids[0], ids.at(-1)]).toEqual([first, last]);
});
