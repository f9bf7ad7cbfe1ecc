/*
 * Loads the workout hub, either all five lists at once or one page of a single list. Both ways go
 * through load, which raises a busy flag, sends the request and dispatches the result to the hub's
 * reducer. After a failure nothing is dispatched, so the held lists stay.
 */
import type { RequestDescriptor } from '@/api/request';
import type { Paged } from '@/api/workouts/hubRecords';
import {
  GetHubDataService,
  GetHubFilesService,
  GetHubKnowledgeService,
  GetHubProgramsService,
  GetHubTemplatesService,
  GetHubWorkoutsService,
} from '@/api/workouts/hubServices';
import { busyFlag } from '../../busy';
import { load } from '../../work';
import { HUB_LOADED, HUB_PAGE_LOADED, type HubPage } from './reducer';
import type { HubList } from './state';

export const hubLoading = busyFlag('hubLoading');

/** The first page of all five lists. With `keepsRest`, what the member has scrolled to stays, if it follows on them. */
export const loadHub = (keepsRest?: boolean) =>
  load({ busy: hubLoading, request: GetHubDataService.load(), loaded: (data) => HUB_LOADED({ data, keepsRest }) });

/**
 * Keyed by list name, so that pageLoader can find the flag from its list. With a flag for each,
 * paging through one list does not show the others as loading.
 */
export const hubPageLoading = {
  programs: busyFlag('hubProgramsLoading'),
  workouts: busyFlag('hubWorkoutsLoading'),
  templates: busyFlag('templatesLoading'),
  files: busyFlag('hubFilesLoading'),
  knowledge: busyFlag('hubKnowledgeLoading'),
};

const pageLoader =
  <List extends HubList, Reply extends Paged>(
    list: List,
    service: { load(offset: number): RequestDescriptor<{ result: Reply }> },
    read: (reply: Reply) => HubPage<List>,
  ) =>
  (offset: number) =>
    load({
      busy: hubPageLoading[list],
      request: service.load(offset),
      // The offset travels with the page because the reducer needs it to judge whether the page
      // still fits what is held.
      loaded: (reply) => HUB_PAGE_LOADED({ list, offset, page: { ...read(reply), next_offset: reply.next_offset } }),
    });

export const loadPrograms = pageLoader('programs', GetHubProgramsService, (reply) => ({
  items: reply.products,
  count: reply.product_count,
}));

export const loadWorkouts = pageLoader('workouts', GetHubWorkoutsService, (reply) => ({
  items: reply.workouts,
  count: reply.workout_count,
}));

/**
 * Twelve templates in pages of ten take two calls: offset 0 brings ten, and offset 10 the last
 * two.
 */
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
