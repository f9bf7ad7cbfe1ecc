/*
 * Runs the paging hook against a real store and a stubbed comment service, and checks which ids
 * the list holds after each load. The four steps build on each other: each one expects the rows
 * that the steps before it left in the store, so their order matters.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { appEvents } from '@/lib/appEvents';
import { challengeComments, rowsOf } from '@/store/challenges/lists';
import { useRows } from './useRows';

/**
 * Ids in falling order: 100 and 3 give 100, 99, 98.
 */
const idsFrom = (newest: number, count: number) => Array.from({ length: count }, (_, index) => newest - index);

test('what others have written meanwhile joins, at the next look, the comments that were scrolled through', async () => {
  const store = await signedInStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(
    () =>
      useRows(
        rowsOf.comments(7),
        (lastId) => challengeComments(7, lastId),
        () => challengeComments(7, 0, true),
      ),
    { wrapper },
  );
  /** Has the page from `newest` on answer `ask`, after which the list holds the ids from `first` to `last`. */
  async function expectPage(newest: number, ask: () => unknown, first: number, last: number) {
    const comments = idsFrom(newest, 20).map((id) => ({ id, comment: '', date: '2026-03-04 10:00', user: { id: 2 } }));
    // The rule has to stand before the load is asked for. A page of 20 from 100 ends at 81, which
    // is its `last_id`.
    await sandbox.rule({ path: 'challenge/7/comment', body: { result: { comments, last_id: newest - 19 } } });
    await act(async () => ask());
    await waitFor(() => expect(result.current.data.map(({ id }) => id)).toEqual(idsFrom(first, first - last + 1)));
  }
  await expectPage(100, () => result.current.onRefresh(), 100, 81);
  await expectPage(80, () => result.current.onEndReached?.(), 100, 61);
  // The renewed page holds 101 to 82, of which 100 to 82 are in the list already. Only 101 may be
  // added, and 81 to 61 must stay.
  await expectPage(101, () => appEvents.emit('leftWorkEnded'), 101, 61);
  await expectPage(60, () => result.current.onEndReached?.(), 101, 41);
  // Further loading goes on from the oldest row held, 61, and not from the end of the renewed
  // page, 82.
  expect((await sandbox.requests('challenge/7/comment')).at(-1)?.query.last_id).toBe('61');
});
