/*
 * Loads the member's inventory, either every section in one request or a single kind page by page.
 * `pagedService` builds the five paged services, which share one `load` and differ in path, list
 * field and entry shape. Replies of both sorts are typed with a `next_offset` that may be null,
 * which `load` does not accept, so a caller has to stop there.
 */
import { type Path, path } from '../encoding';
import { request } from '../request';
import { listOf, maybe, type Shape } from '../shape';
import {
  type HubInventory,
  type HubItem,
  type HubProgramItem,
  hubItemShape,
  hubProgramShape,
  type Paged,
} from './hubRecords';

/** A member who has none of a kind may get no list of it. */
const section = (entry: Shape) => maybe({ items: listOf(entry) }, { items: [] });

export const GetHubDataService = {
  load: () =>
    request<HubInventory>('GET_INVENTORY', 'get', path`v7/inventory`, {
      shape: {
        products: section(hubProgramShape),
        workouts: section(hubItemShape),
        templates: section(hubItemShape),
        files: section(hubItemShape),
        knowledge: section(hubItemShape),
      },
    }),
};

/**
 * `list` is the reply's field that holds the entries, and must be a key of `Page`. With "workouts"
 * and no `entry`, the shape becomes `{ workouts: listOf(hubItemShape) }`.
 */
const pagedService = <Page>(type: string, at: Path, list: keyof Page & string, entry: Shape = hubItemShape) => ({
  load: (offset: number) =>
    request<Page & Paged>(type, 'get', at, { params: { offset }, shape: { [list]: listOf(entry) } }),
});

/**
 * Passes its own entry shape because a program is known by `id`, whereas the default shape reads a
 * `template_id`.
 */
export const GetHubProgramsService = pagedService<{ products: HubProgramItem[]; product_count: number }>(
  'GET_HUB_WORKOUTS',
  path`v7/inventory/product`,
  'products',
  hubProgramShape,
);

export const GetHubWorkoutsService = pagedService<{ workouts: HubItem[]; workout_count: number }>(
  'GET_HUB_WORKOUTS',
  path`v3/inventory/workout`,
  'workouts',
);

export const GetHubTemplatesService = pagedService<{ templates: HubItem[]; template_count: number }>(
  'GET_HUB_TEMPLATES',
  path`v3/inventory/template`,
  'templates',
);

export const GetHubFilesService = pagedService<{ files: HubItem[]; file_count: number }>(
  'GET_HUB_FILES',
  path`v3/inventory/file`,
  'files',
);

export const GetHubKnowledgeService = pagedService<{ knowledge: HubItem[]; knowledge_count: number }>(
  'GET_HUB_KNOWLEDGE',
  path`v3/inventory/knowledge`,
  'knowledge',
);
