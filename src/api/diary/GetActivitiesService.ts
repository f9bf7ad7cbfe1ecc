/*
 * Reads diary entries as pages of one common shape, whether the latest, those of a day, tests or
 * those of a coach program. All but the last share one address and differ in their filters. For a
 * coach program the date range is sent only when both of its ends are given.
 */
import { config } from '@/config/config';
import type { Day } from '@/lib/days';
import { type Fields, path } from '../encoding';
import { request } from '../request';
import { listOf } from '../shape';
import { type NotationPage, type NotationType, notationShape } from './records';

export interface ActivityQuery {
  planned?: boolean;
  offset?: number;
  fromDate?: Day;
  toDate?: Day;
  sort?: 'asc' | 'desc';
  limit?: number;
  /** One type, or several joined by commas. All of the edition's when absent. */
  types?: string;
}

const shape = { diarynotations: listOf(notationShape) };

/**
 * `Type` affects only the typing of the result, so a caller that narrows it must also send the
 * matching `types`, as `loadTests` does.
 */
const page = <Type extends NotationType = NotationType>(type: string, params: Fields) =>
  request<NotationPage<Type>>(type, 'get', path`v7/diarynotation`, { params, shape });

/**
 * Without arguments this asks for performed entries from offset 0 and names no order. Planned ones
 * are asked for in ascending order, unless `sort` says otherwise.
 */
function load({ planned = false, offset = 0, fromDate, toDate, sort, limit, types }: ActivityQuery = {}) {
  return page('GET_LATEST_ACTIVITIES', {
    offset,
    types: types || config.enabledNotationTypes,
    min_date: fromDate,
    max_date: toDate,
    selection: planned ? 'planned' : 'performed',
    sort: sort ?? (planned ? 'asc' : undefined),
    limit,
  });
}

export const GetActivitiesService = {
  load,
  loadLatest: (offset = 0) => load({ offset, limit: 10 }),
  loadOne: (offset: number) => load({ offset, limit: 1 }),
  loadTests: () => page<'test'>('GET_LATEST_TESTS', { limit: 10, selection: 'performed', types: 'test' }),

  // The same day is both the lower and the upper bound, and at most 20 entries are asked for.
  loadForDate: (date: Day, type?: string) =>
    page('GET_ACTIVITIES_FOR_DATE', {
      types: type || config.enabledNotationTypes,
      min_date: date,
      max_date: date,
      sort: 'asc',
      limit: 20,
    }),

  /** The entries of one coach program. */
  loadById: (id: number | string, offset = 0, limit = 20, min_date?: Day, max_date?: Day) =>
    request<NotationPage>('GET_ACTIVITIES_FOR_COACH_ID', 'get', path`v6/user/me/coachproduct/${id}/diarynotation`, {
      params: { offset, limit, sort: 'asc', ...(min_date && max_date && { min_date, max_date }) },
      shape,
    }),
};
