/*
 * Keeps the hub's part of the home state: five paged lists, the opened coach programs and two
 * facts about challenges. A reply for the whole hub and a reply for one list both end in
 * `takePage`, which finds the keys to write through `hubLists`. The challenge cases listen to
 * actions of the challenges' own reducer, so these facts follow loads made elsewhere.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import type { HubInventory } from '@/api/hub/records';
import { CAMPAIGN_CHALLENGE_LOADED, CHALLENGE_ROWS_LOADED } from '../../challenges/reducer';
import { type Offset, withPage } from '../../paging';
import type { HomeCases, HomeState } from '../reducer';
import { type HubEntry, type HubList, hubLists } from './state';

export interface HubPage<List extends HubList = HubList> {
  items: HubEntry<List>[];
  next_offset?: Offset;
  count?: number;
}

export const HUB_LOADED = createAction<{ data: HubInventory }>('HOME_HUB_LOADED');
export const HUB_PAGE_LOADED = createAction<{ list: HubList; offset: number; page: HubPage }>('HOME_HUB_PAGE_LOADED');
export const ACTIVE_PROGRAM_LOADED = createAction<{ program: ActiveProgramRecord }>('HUB_PROGRAM_LOADED');
export const ACTIVE_PROGRAM_GONE = createAction<{ id: number | string }>('HUB_PROGRAM_GONE');
export const RESET_NEW_MESSAGES_FOR_COACH_PRODUCT = createAction<{ id: number | string }>(
  'RESET_NEW_MESSAGES_FOR_COACH_PRODUCT',
);

/**
 * Writes a list, its next offset and its count together, so that the three keep describing the
 * same pages.
 */
function takePage<List extends HubList>(state: HomeState, list: List, offset: number, page: HubPage<List>): void {
  const keys = hubLists[list as HubList];
  const items = withPage<HubEntry<List>>(state[list], state[keys.next], offset, page.items);
  // Without a merged list the page is dropped whole; taking its offset or count alone would put
  // them out of step with the items.
  if (!items) return;
  // A page without a next offset is filed as null, and one without a count falls back on the
  // merged length: 30 items give a count of 30.
  Object.assign(state, {
    [list]: items,
    [keys.next]: page.next_offset ?? null,
    [keys.count]: page.count ?? items.length,
  });
}

export function addHubCases(builder: HomeCases): void {
  builder
    .addCase(HUB_LOADED, (state, { payload: { data } }) => {
      // Offset 0 files each part as a first page. The names of the counts differ by list:
      // templates use `templates_count` here, and the count for knowledge lies beside its list,
      // not in it.
      takePage(state, 'programs', 0, { ...data.products, count: data.products.product_count });
      takePage(state, 'workouts', 0, { ...data.workouts, count: data.workouts.workout_count });
      takePage(state, 'templates', 0, { ...data.templates, count: data.templates.templates_count });
      takePage(state, 'files', 0, { ...data.files, count: data.files.file_count });
      takePage(state, 'knowledge', 0, { ...data.knowledge, count: data.knowledge_count });
    })
    .addCase(HUB_PAGE_LOADED, (state, { payload: { list, offset, page } }) => takePage(state, list, offset, page))
    .addCase(CHALLENGE_ROWS_LOADED, (state, { payload: { list, offset, page } }) => {
      // Later pages are ignored, since their rows alone would replace the count with that of a
      // partial page.
      if (list === 'activeFavorites' && !offset) state.challengeCount = page.rows.length;
    })
    .addCase(CAMPAIGN_CHALLENGE_LOADED, (state, { payload }) => {
      state.hasCampaign = !!payload.campaignChallenge.id;
    })
    .addCase(ACTIVE_PROGRAM_LOADED, (state, { payload: { program } }) => {
      state.activePrograms[program.id] = program;
    })
    .addCase(ACTIVE_PROGRAM_GONE, (state, { payload }) => {
      // Object keys are strings, so 7 and '7' remove the same program, and an id that is not held
      // changes nothing.
      delete state.activePrograms[payload.id];
    })
    .addCase(RESET_NEW_MESSAGES_FOR_COACH_PRODUCT, (state, { payload }) => {
      // The program may not be held, and then there is no counter to reset.
      const program = state.activePrograms[payload.id];
      if (program) program.new_chat_messages = 0;
    });
}
