/*
 * Loads a single diary entry of whatever kind and deletes entries, performed or only scheduled.
 * The kind becomes a path segment; an entry with an id is named in the path, a scheduled one by
 * its program and day in the query. Loads share one `entryShape`, whatever the kind. The API
 * version differs between the addresses, so they cannot be folded into one pattern.
 */
import { path } from '../encoding';
import { command, request } from '../request';
import { type AnyNotationData, entryShape, type NotationData, type SchedulePlace } from './records';

/** The type of an entry, or "torvaneapp/notation" for Torvane's own, as in their address. */
export type NotationKind = string;

/** An entry is named by its id or, while it is only scheduled, by its place in a program. */
export type NotationKey = Pick<NotationData, 'id' | 'scheduled_notation_info'>;

/**
 * A "measure" entry 5 is read from `v6/measurement/5`; other kinds go into the path under their
 * own name.
 */
const segmentOf = (type: NotationKind) => (type === 'measure' ? 'measurement' : type);

/**
 * Without a place both values are undefined, and the query encoding leaves such fields out.
 */
export const scheduleParams = (place?: SchedulePlace) => ({
  diaryscheme_id: place?.scheduled_diaryscheme_id,
  day_id: place?.scheduled_day_id,
});

export const GetNotationService = {
  load: (id: number | string, type: NotationKind, isTemplate = false) =>
    request<AnyNotationData>(
      'GET_NOTATION',
      'get',
      isTemplate ? path`v6/template/${segmentOf(type)}/${id}` : path`v6/${segmentOf(type)}/${id}`,
      { shape: entryShape },
    ),
};

export const DeleteNotationService = {
  delete(type: NotationKind, { id, scheduled_notation_info }: NotationKey) {
    // An id of 0 counts as absent too. The place then goes into the query, as in
    // `v3/task?diaryscheme_id=7&day_id=3`.
    if (!id) {
      const params = scheduleParams(scheduled_notation_info);
      return command('DELETE_NOTATION', 'delete', path`v3/${segmentOf(type)}`, { params });
    }
    // The one kind whose slash is part of the path, and must not be encoded.
    const isOwn = type.startsWith('torvaneapp');
    // Passed through `path` as a segment, the kind would become `torvaneapp%2Fnotation`, so this
    // address is written out as fixed text.
    const at = isOwn ? path`v3/torvaneapp/notation/${id}` : path`v3/${segmentOf(type)}/${id}`;
    return command('DELETE_NOTATION', 'delete', at);
  },
};

export const DeleteTaskService = {
  deletePlanned: (diaryscheme_id: number, day_id: number) =>
    command('DELETE_PLANNED_TASK', 'delete', path`v3/task`, { params: { diaryscheme_id, day_id } }),
};

export const DeleteTestService = {
  deletePlanned: (diaryscheme_id: number, day_id: number) =>
    command('DELETE_PLANNED_TEST', 'delete', path`v3/test`, { params: { diaryscheme_id, day_id } }),
};

export const DeletePlannedWorkoutService = {
  delete: (diaryscheme_id: number, day_id: number) =>
    command('DELETE_PLANNED_WORKOUT', 'delete', path`v5/workout`, { params: { diaryscheme_id, day_id } }),
};

export const DeleteWorkoutService = {
  delete: (id: number) => command('DELETE_WORKOUT', 'delete', path`v4/workout/${id}`),
};

export const DeleteKnowledgeService = {
  // Only "image" has an address of its own here; any other kind is deleted as a task.
  delete: (id: number, kind: string) =>
    command('DELETE_KNOWLEDGE', 'delete', kind === 'image' ? path`v3/image/${id}` : path`v5/task/${id}`),
};

export const DeleteProductService = {
  delete: (id: number | string) => command('DELETE_PRODUCT', 'delete', path`v5/user/me/coachproduct/${id}`),
};
