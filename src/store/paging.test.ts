/*
 * Checks that lists loaded page by page neither repeat nor lose entries when something is added
 * between two loads. The table runs real lists against the sandbox through their own actions, and
 * the last test calls `withNewStart` directly with plain ids.
 */
import { signedInStore } from '@test/store';
import { addDays, today } from '@/lib/days';
import { saveSteps_noState } from './diary/entry/notes';
import { loadActivities } from './diary/lists';
import { createGroup } from './groups/group/actions';
import { loadLatestGroups } from './groups/lists/actions';
import { withNewStart } from './paging';
import type { RootState, Thunk } from './types';
import { loadTemplates } from './workouts/hub/actions';
import { saveNewTemplate } from './workouts/templates';

interface Case {
  add: (nth: number) => Thunk<unknown>;
  load: (offset: number) => Thunk<unknown>;
  read: (state: RootState) => [names: unknown[], next: number | null];
}

test.each<[string, Case]>([
  [
    'the diary',
    {
      // Each entry gets a day of its own, from today for 0 to a week ahead for 7.
      add: (nth) => saveSteps_noState({ steps: 100 + nth, date: addDays(today(), nth) }),
      load: (offset) => loadActivities({ offset, limit: 5 }),
      read: ({ home }) => [home.activities.map(({ type, data }) => `${type} ${data.id}`), home.activitiesNextOffset],
    },
  ],
  [
    'the latest groups',
    {
      add: (nth) => createGroup(`Rowers ${nth}`, '', 'open'),
      load: loadLatestGroups,
      read: ({ social }) => [social.latestGroups.map(({ id }) => id), social.latestGroupsNextOffset],
    },
  ],
  [
    'the saved workouts',
    {
      add: (nth) => saveNewTemplate({ title: `Copy ${nth}` }),
      load: loadTemplates,
      read: ({ home }) => [home.templates.map(({ template_id }) => template_id), home.templatesNextOffset],
    },
  ],
])('%s show nothing twice when something was added between two pages', async (_list, { add, load, read }) => {
  const { dispatch, getState } = await signedInStore();
  for (let nth = 0; nth < 7; nth++) await dispatch(add(nth));
  await dispatch(load(0));
  const [first, next] = read(getState());
  // Moves the others on by one: with pages of five, the entry at place 4 is now at place 5, where
  // the second page starts, and comes again.
  await dispatch(add(7));
  await dispatch(load(next ?? 0));
  const [all] = read(getState());
  // Without this a second page that was ignored would pass, as the first alone has no doubles.
  expect(all.length).toBeGreaterThan(first.length);
  expect(all).toEqual([...new Set(all)]);
});

test('after a return no entry is left out below those that were scrolled to, though one was added between two pages', () => {
  const entries = (newest: number, count: number) =>
    Array.from({ length: count }, (_, index) => ({ id: newest - index }));
  // The first page held 9 to 5, and the second one 5 to 1 once there was a 10.
  const { items, due } = withNewStart(entries(9, 9), 10, entries(10, 5), 5);
  // The new page ends with 6, which is fourth in the held list, so 5 to 1 follow on it. That makes
  // ten entries, and the next page starts at 10 instead of the 5 that came with the page.
  expect([items, due]).toEqual([entries(10, 10), 10]);
});
