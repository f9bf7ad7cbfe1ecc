import type { HubItem } from '@/api/hub/records';
import { isBusy } from '@/store/busy';
import { hubPageLoading, loadKnowledge, loadTemplates, loadWorkouts } from '@/store/home/hub/actions';
import { sortByTemplateId } from '@/store/home/hub/helpers';
import { hubLists } from '@/store/home/hub/state';
import type { Thunk } from '@/store/types';

const pageLoaders = { workouts: loadWorkouts, templates: loadTemplates, knowledge: loadKnowledge };

export type Source = keyof typeof pageLoaders;
export type Filter = 'all' | 'my_workouts' | 'store_workouts';
export type Entry = HubItem & { showCopy?: boolean };

export const sourcesOf: Record<Filter, readonly Source[]> = {
  all: ['workouts', 'templates'],
  my_workouts: ['templates'],
  store_workouts: ['workouts'],
};

/** Newest first. Only the member's own templates may be copied. */
export function visibleWorkouts(filter: Filter, bought: readonly HubItem[], own: readonly HubItem[]): Entry[] {
  return [
    ...(filter === 'my_workouts' ? [] : bought),
    ...(filter === 'store_workouts' ? [] : own.map((item) => ({ ...item, showCopy: true }))),
  ].sort(sortByTemplateId);
}

/** Asks for the next page of each list that has one and is not waiting for it. Tells whether all of them came. */
export const loadMore =
  (sources: readonly Source[]): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { home } = getState();
    const pages = sources.map(async (source) => {
      const { next, count } = hubLists[source];
      const offset = home[next];
      if (!offset || isBusy(getState(), hubPageLoading[source]) || home[count] <= home[source].length) return true;
      const load: Thunk<unknown> = pageLoaders[source](offset);
      return !!(await dispatch(load));
    });
    return (await Promise.all(pages)).every(Boolean);
  };
