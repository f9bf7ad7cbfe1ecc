/*
 * Plays the store's part for `usePagedLoad`: the tests set `next` by hand and check which pages
 * are asked for.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePagedLoad } from './usePagedLoad';

/** A list whose first page has come. `next` is what the store then says of the one after it. */
async function openList() {
  // `push` returns the new length, which is never 0, so the hook takes each load for one that
  // worked.
  const asked: (number | undefined)[] = [];
  const { result, rerender } = await renderHook(
    ({ next }: { next: number }) => usePagedLoad(next, async (page?: number) => asked.push(page)),
    { initialProps: { next: 50 } },
  );
  return { asked, result, isNext: (next: number) => rerender({ next }) };
}

test('a list goes on when something else has loaded its first page again', async () => {
  const { asked, result, isNext } = await openList();
  await act(async () => result.current.onEndReached?.());
  await isNext(100);
  // `next` is back at the cursor loaded last, 50, so the hook forgets that cursor and the return
  // asks for the first page.
  await isNext(50);
  await act(async () => result.current.onReturn());
  await act(async () => result.current.onEndReached?.());
  expect(asked).toEqual([undefined, 50, undefined, 50]);
});

test('a page that names itself as the next one is the last', async () => {
  const { result } = await openList();
  await act(async () => result.current.onEndReached?.());
  expect(result.current.onEndReached).toBeUndefined();
});
