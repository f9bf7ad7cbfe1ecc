/*
 * Checks, against sandboxed replies, that a program's diary entries are gathered page by page into
 * the store, without duplicates and without a late reply refilling what was cleared.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { addDays, today } from '@/lib/days';
import { clearCoachProductNotations, loadCoachProductNotations, loadProgramDays } from './coachProductNotations';

const days = { start: today(), end: addDays(today(), 7) };

test("a program's days come with all their pages, and not after their screen has closed", async () => {
  const { dispatch, getState } = await signedInStore();
  const titles = () => getState().home.coachProductNotations.data?.map(({ data }) => data.title);

  await dispatch(loadProgramDays(801, days, 100));
  const all = titles();
  expect(all?.length).toBeGreaterThan(1);
  // At one entry a page, the loader has to follow next_start repeatedly to end with the same
  // titles.
  await dispatch(loadProgramDays(801, days, 1));
  expect(titles()).toEqual(all);

  const late = dispatch(loadProgramDays(801, days, 100));
  // Clearing claims the same place as the load under way, which then drops its entries when they
  // come.
  dispatch(clearCoachProductNotations());
  await late;
  expect(titles()).toBeUndefined();
});

test('an entry that was added between two pages puts none into a program twice', async () => {
  const { dispatch, getState } = await signedInStore();
  const answer = (ids: number[], next_start: number | null) => {
    const diarynotations = ids.map((id) => ({ type: 'workout', data: { id, date: today() } }));
    return sandbox.rule({ path: 'notation', body: { result: { diarynotations, next_start } } });
  };
  const ids = () => getState().home.coachProductNotations.data?.map(({ data }) => data.id);
  await answer([3, 2], 2);
  await answer([2, 1], null);
  // Offset 0 leads to 2, then null ends the loop; the repeated 2 is dropped, leaving 3, 2, 1.
  await dispatch(loadProgramDays(801, days, 2));
  expect(ids()).toEqual([3, 2, 1]);
  await answer([1, 7], null);
  // Appending keeps the three held ids and adds just 7, as 1 is there already.
  await dispatch(loadCoachProductNotations(801, 2, 2, undefined, undefined, 'prev', true));
  expect(ids()).toEqual([3, 2, 1, 7]);
});
