/*
 * Loads the hub's five lists and the coach program a member opens. `loadHub` fetches the lists
 * together, and the loaders made by `pageLoader` fetch a single list from a given offset; both
 * file plain pages for the hub's reducer to merge. A single program goes through `operation`
 * instead, since its failure has to be told and closes a screen.
 */
import {
  ActiveCoachProductService,
  GetHubDataService,
  GetHubFilesService,
  GetHubKnowledgeService,
  GetHubProgramsService,
  GetHubTemplatesService,
  GetHubWorkoutsService,
} from '@/api/hub/hubServices';
import type { Paged } from '@/api/hub/records';
import type { RequestDescriptor } from '@/api/request';
import { strings } from '@/i18n/strings';
import { closerOfScreenOnTop } from '@/navigation/AppNavigation';
import type { Thunk } from '../../types';
import { loader, operation } from '../kinds';
import {
  ACTIVE_PROGRAM_LOADED,
  HUB_LOADED,
  HUB_PAGE_LOADED,
  type HubPage,
  RESET_NEW_MESSAGES_FOR_COACH_PRODUCT,
} from './reducer';
import { type HubList, hubLists } from './state';

/** The first page of all five lists. Like the other loaders here, it returns nothing after a failure. */
export const loadHub = () =>
  loader({
    busy: 'hubLoading',
    request: GetHubDataService.load(),
    loaded: ({ result }) => HUB_LOADED({ data: result }),
  });

/**
 * Makes the loader for one list. The replies name their fields differently, so `read` maps them to
 * `items` and `count`: `loadWorkouts(20)` turns on `hubWorkoutsLoading`, asks from offset 20 and
 * files `workouts` with `workout_count`.
 */
const pageLoader =
  <List extends HubList, Reply extends Paged>(
    list: List,
    service: { load(offset: number): RequestDescriptor<{ result: Reply }> },
    read: (reply: Reply) => HubPage<List>,
  ) =>
  (offset: number) =>
    loader({
      busy: hubLists[list].busy,
      request: service.load(offset),
      // The offset travels with the page because the reducer needs it to place the items.
      loaded: ({ result }) =>
        HUB_PAGE_LOADED({ list, offset, page: { ...read(result), next_offset: result.next_offset } }),
    });

export const loadPrograms = pageLoader('programs', GetHubProgramsService, (reply) => ({
  items: reply.products,
  count: reply.product_count,
}));

export const loadWorkouts = pageLoader('workouts', GetHubWorkoutsService, (reply) => ({
  items: reply.workouts,
  count: reply.workout_count,
}));

export const loadTemplates = pageLoader('templates', GetHubTemplatesService, (reply) => ({
  items: reply.templates,
  count: reply.template_count,
}));

export const loadFiles = pageLoader('files', GetHubFilesService, (reply) => ({
  items: reply.files,
  count: reply.file_count,
}));

export const loadKnowledge = pageLoader('knowledge', GetHubKnowledgeService, (reply) => ({
  items: reply.knowledge,
  count: reply.knowledge_count,
}));

/** A program's screen has nothing to show without it, so a failure closes that screen, unless the member has moved on. */
export const loadActiveCoachProduct =
  (id: number | string): Thunk =>
  async (dispatch) => {
    // Taken before the request, while the asking screen is still on top. Taken after the wait, it
    // could belong to a screen opened since.
    const close = closerOfScreenOnTop();
    const reply = await dispatch(
      operation({
        busy: 'activeProgramLoading',
        request: ActiveCoachProductService.getActiveCoachProduct(id, false),
        alert: strings('home.errors.load_active_product'),
        done: ({ result }) => ACTIVE_PROGRAM_LOADED({ program: result }),
      }),
    );
    if (!reply) close();
  };

export const resetNewMessagesForActiveCoachProduct = (id: number | string) =>
  RESET_NEW_MESSAGES_FOR_COACH_PRODUCT({ id });
