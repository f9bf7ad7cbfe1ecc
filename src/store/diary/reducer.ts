/*
 * Adds the diary's cases to the home reducer and decides when two entries are the same. Pages are
 * merged by `takePage`, which keeps each list in step with its next offset and count, and
 * `removeEntry` corrects those same numbers when an entry goes. Both rest on `identityOf`, as does
 * the replacing of a refreshed entry in place.
 */
import { createAction } from '@reduxjs/toolkit';
import type { NotationKey } from '@/api/diary/notationServices';
import type { NotationPage, NotationRecord } from '@/api/diary/records';
import { withPage } from '../paging';
import type { HomeCases } from '../slices/home';
import { type DiaryState, PAGED_LISTS, type PagedList } from './state';

/**
 * The fields that may be set directly. The paged lists are left out because they must change
 * together with their offsets.
 */
type Unpaged = Pick<
  DiaryState,
  'latestActivities' | 'recentActivities' | 'recentQuery' | 'tests' | 'coachProductNotations' | 'schedules'
>;

/**
 * The least that identifies an entry, so a deletion can be described without the full record; a
 * held `NotationRecord` fits as well.
 */
export interface EntryKey {
  type: string;
  data: NotationKey &
    Pick<NotationRecord<'workout'>['data'], 'planned_workout_info'> &
    Pick<NotationRecord<'test'>['data'], 'planned_notation_info'>;
}

export const DIARY_LIST_LOADED = createAction<Partial<Unpaged>>('HOME_DIARY_LIST_LOADED');
export const DIARY_PAGE_LOADED = createAction<{ list: PagedList; offset: number; page: NotationPage }>(
  'HOME_DIARY_PAGE_LOADED',
);
export const UPCOMING_ACTIVITIES_ERROR = createAction('UPCOMING_ACTIVITIES_ERROR');
export const CLEAR_ACTIVITIES = createAction('HOME_CLEAR_ACTIVITIES');
export const ACTIVITY_REFRESHED = createAction<{ notation: NotationRecord }>('HOME_ACTIVITY_REFRESHED');
export const NOTATION_DELETED = createAction<EntryKey>('HOME_NOTATION_DELETED');

/** Ids are unique only within a type. An entry that is only scheduled is known by its place in the program. */
export function identityOf({ type, data }: EntryKey): string {
  const place = data.scheduled_notation_info ?? data.planned_workout_info ?? data.planned_notation_info;
  // A workout with id 7 becomes `workout 7`. One without an id, or with id 0, on day 2 of scheme
  // 801 becomes `workout 801/2`.
  return `${type} ${data.id || `${place?.scheduled_diaryscheme_id}/${place?.scheduled_day_id}`}`;
}

export const isSameEntry = (a: EntryKey, b: EntryKey): boolean => identityOf(a) === identityOf(b);

function takePage(state: DiaryState, list: PagedList, offset: number, page: NotationPage): void {
  // Gets the held entries, the offset expected next and the offset asked for. When it returns
  // nothing, the page is dropped and the list, offset and count all stay.
  const entries = withPage(state[list], state[`${list}NextOffset`], offset, page.diarynotations, identityOf);
  if (!entries) return;
  const count = page.diarynotations_count ?? entries.length;
  state[list] = entries;
  // A missing next start is stored as null, which marks the end of the list, whereas 0 means start
  // from the top.
  state[`${list}NextOffset`] = page.next_start ?? null;
  // `activities` has a flag but no count and `plannedActivities` has neither, so only the missed
  // and upcoming lists reach the count.
  if (list === 'activities') state.activitiesHasMore = page.next_start != null;
  else if (list !== 'plannedActivities') state[`${list}Count`] = count;
  // Goes by the total, not by the entries held: a single plan three weeks ahead leaves the
  // upcoming list empty but still sets this to true.
  if (list === 'upcomingActivities') state.havePlannedActivities = count > 0;
}

function removeEntry(state: DiaryState, deleted: EntryKey): void {
  const stays = (entry: NotationRecord) => !isSameEntry(entry, deleted);
  for (const list of PAGED_LISTS) {
    // A list without the entry must keep its offset and count, so it is skipped before either is
    // lowered.
    if (state[list].every(stays)) continue;
    state[list] = state[list].filter(stays);
    // The service's list has moved up as well; the old offset would skip an entry.
    const next = state[`${list}NextOffset`];
    // After deleting one of 50 loaded entries the next page starts at 49. Neither 0 nor null is
    // lowered.
    if (next) state[`${list}NextOffset`] = next - 1;
    if (list === 'missedActivities' || list === 'upcomingActivities') state[`${list}Count`] -= 1;
  }
  state.latestActivities = state.latestActivities.filter(stays);
  state.recentActivities = state.recentActivities.filter(stays);
  state.tests = state.tests.filter(stays);
  // `data` stays undefined if the program's entries were never loaded.
  state.coachProductNotations.data &&= state.coachProductNotations.data.filter(stays);
}

export function addDiaryCases(builder: HomeCases): void {
  builder
    .addCase(DIARY_LIST_LOADED, (state, { payload }) => {
      // Fields absent from the payload keep their value, so storing `recentQuery` alone leaves the
      // recent entries in place.
      Object.assign(state, payload);
    })
    .addCase(DIARY_PAGE_LOADED, (state, { payload: { list, offset, page } }) => takePage(state, list, offset, page))
    .addCase(UPCOMING_ACTIVITIES_ERROR, (state) => {
      // The held entries stay; only the paging starts over.
      state.upcomingActivitiesNextOffset = 0;
    })
    .addCase(CLEAR_ACTIVITIES, (state) => {
      // All three go back to their initial values together, so the next load starts at the top.
      state.activities = [];
      state.activitiesNextOffset = 0;
      state.activitiesHasMore = true;
    })
    .addCase(ACTIVITY_REFRESHED, (state, { payload: { notation } }) => {
      // These are drafts of the state's own arrays, so assigning by index updates the store. A
      // list without the entry is left as it is.
      for (const list of [state.activities, state.latestActivities]) {
        const index = list.findIndex((held) => isSameEntry(held, notation));
        if (index >= 0) list[index] = notation;
      }
    })
    .addCase(NOTATION_DELETED, (state, { payload }) => removeEntry(state, payload));
}
