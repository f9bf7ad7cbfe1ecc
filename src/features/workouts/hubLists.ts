/*
 * Merges the member's hub lists for display and pages through them. A filter is turned into
 * sources, and those name both the lists in the `home` state and the loaders that extend them.
 * `selectHasMore` and `loadMore` share one test for a further page, so what is offered and what is
 * requested agree.
 */
import type { HubItem } from '@/api/workouts/hubRecords';
import { isBusy } from '@/store/busy';
import type { RootState, Thunk } from '@/store/types';
import { hubPageLoading, loadKnowledge, loadTemplates, loadWorkouts } from '@/store/workouts/hub/actions';
import { sortByTemplateId } from '@/store/workouts/hub/helpers';
import { hubLists } from '@/store/workouts/hub/state';

const pageLoaders = { workouts: loadWorkouts, templates: loadTemplates, knowledge: loadKnowledge };

export type Source = keyof typeof pageLoaders;
export type Filter = 'all' | 'my_workouts' | 'store_workouts';
export type Entry = HubItem & { showCopy?: boolean };

/**
 * No filter includes `knowledge`; a caller that wants it paged has to name that source itself.
 */
export const sourcesOf: Record<Filter, readonly Source[]> = {
  all: ['workouts', 'templates'],
  my_workouts: ['templates'],
  store_workouts: ['workouts'],
};

/** Newest first. Only the member's own templates may be copied. */
export function visibleWorkouts(filter: Filter, bought: readonly HubItem[], own: readonly HubItem[]): Entry[] {
  // The spread builds a new array, so the in-place sort leaves the lists passed in as they were.
  return [
    ...(filter === 'my_workouts' ? [] : bought),
    ...(filter === 'store_workouts' ? [] : own.map((item) => ({ ...item, showCopy: true }))),
  ].sort(sortByTemplateId);
}

/**
 * Both signs are needed: a next offset other than zero, and a total above what is held. With 12
 * counted and 12 held there is no further page, even if an offset is still stored.
 */
const hasNextPage = ({ home }: RootState, source: Source): boolean => {
  const { next, count } = hubLists[source];
  return Boolean(home[next]) && home[count] > home[source].length;
};

export const selectHasMore = (state: RootState, sources: readonly Source[]): boolean =>
  sources.some((source) => hasNextPage(state, source));

/** Asks for the next page of each list that has one and is not waiting for it. Tells whether all of them came. */
export const loadMore =
  (sources: readonly Source[]): Thunk<boolean> =>
  async (dispatch, getState) => {
    const due = sources.filter(
      (source) => hasNextPage(getState(), source) && !isBusy(getState(), hubPageLoading[source]),
    );
    // Each request is dispatched before any is awaited, so the lists load side by side. A missing
    // offset falls back to 0.
    const pages = due.map((source) => {
      const load: Thunk<unknown> = pageLoaders[source](getState().home[hubLists[source].next] ?? 0);
      return dispatch(load);
    });
    // With nothing due the array is empty and the answer is true, so having nothing to load does
    // not count as a failure.
    return (await Promise.all(pages)).every(Boolean);
  };
