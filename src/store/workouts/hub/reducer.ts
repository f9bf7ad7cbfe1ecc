/*
 * Keeps the five hub lists in the home slice, each with its next offset and its count. A load of
 * the whole hub and a load of one page both end in takePage, which merges the entries and writes
 * the three fields together.
 */
import { createAction } from '@reduxjs/toolkit';
import type { HubInventory } from '@/api/workouts/hubRecords';
import { type Offset, withNewStart, withPage } from '../../paging';
import type { HomeCases, HomeState } from '../../slices/home';
import { type HubEntry, type HubList, hubItemKey, hubLists } from './state';

export interface HubPage<List extends HubList = HubList> {
  items: HubEntry<List>[];
  next_offset?: Offset;
  count?: number;
}

export const HUB_LOADED = createAction<{ data: HubInventory; keepsRest?: boolean }>('HOME_HUB_LOADED');
export const HUB_PAGE_LOADED = createAction<{ list: HubList; offset: number; page: HubPage }>('HOME_HUB_PAGE_LOADED');

/**
 * Programs have an id of their own. Other entries go by hubItemKey, since two kinds can share a
 * template_id.
 */
const keyOf = (item: HubEntry<HubList>) => ('template_id' in item ? hubItemKey(item) : item.id);

function takePage<List extends HubList>(
  state: HomeState,
  list: List,
  offset: number,
  page: HubPage<List>,
  keepsRest = false,
): void {
  const keys = hubLists[list as HubList];
  // A reply without a next offset ends the list, which the state records as null.
  const next = page.next_offset ?? null;
  const { items, due } = keepsRest
    ? withNewStart<HubEntry<List>>(state[list], state[keys.next], page.items, next, keyOf)
    : { items: withPage<HubEntry<List>, Offset>(state[list], state[keys.next], offset, page.items, keyOf), due: next };
  // A page that no longer fits, such as a second reply for the same offset, changes nothing, its
  // count included.
  if (!items) return;
  // Without a count in the reply, the length of the merged list stands in: one entry held and one
  // appended give 2.
  Object.assign(state, {
    [list]: items,
    [keys.next]: due,
    [keys.count]: page.count ?? items.length,
  });
}

export function addHubCases(builder: HomeCases): void {
  builder
    .addCase(HUB_LOADED, (state, { payload: { data, keepsRest } }) => {
      // The hub's reply names its counts differently for each list, and the one for knowledge lies
      // outside the list, so each is mapped by hand.
      takePage(state, 'programs', 0, { ...data.products, count: data.products.product_count }, keepsRest);
      takePage(state, 'workouts', 0, { ...data.workouts, count: data.workouts.workout_count }, keepsRest);
      takePage(state, 'templates', 0, { ...data.templates, count: data.templates.templates_count }, keepsRest);
      takePage(state, 'files', 0, { ...data.files, count: data.files.file_count }, keepsRest);
      takePage(state, 'knowledge', 0, { ...data.knowledge, count: data.knowledge_count }, keepsRest);
    })
    .addCase(HUB_PAGE_LOADED, (state, { payload: { list, offset, page } }) => takePage(state, list, offset, page));
}
