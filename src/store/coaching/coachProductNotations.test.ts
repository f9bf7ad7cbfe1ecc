import { signedInStore } from '@test/store';
import { addDays, today } from '@/lib/days';
import { clearCoachProductNotations, loadProgramDays } from './coachProductNotations';

const days = { start: today(), end: addDays(today(), 7) };

test("a program's days come with all their pages, and not after their screen has closed", async () => {
  const { dispatch, getState } = await signedInStore();
  const titles = () => getState().home.coachProductNotations.data?.map(({ data }) => data.title);

  await dispatch(loadProgramDays(801, days, 100));
  const all = titles();
  expect(all?.length).toBeGreaterThan(1);
  await dispatch(loadProgramDays(801, days, 1));
  expect(titles()).toEqual(all);

  const late = dispatch(loadProgramDays(801, days, 100));
  dispatch(clearCoachProductNotations());
  await late;
  expect(titles()).toBeUndefined();
});
