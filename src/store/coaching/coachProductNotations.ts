import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { NotationRecord } from '@/api/diary/records';
import type { Day } from '@/lib/days';
import { DIARY_LIST_LOADED, identityOf } from '../diary/reducer';
import type { CoachProductNotations } from '../diary/state';
import { newIn, type Offset } from '../paging';
import type { SyncThunk, Thunk } from '../types';
import { claim, load } from '../work';

type ProgramId = number | string;

const PLACE = ['coachProductNotations'];

/** Loads a page of a coach program's entries. `direction` says on which side of it the reply's next offset lies. */
export const loadCoachProductNotations =
  (
    programId: ProgramId,
    offset?: number,
    limit?: number,
    minDate?: Day,
    maxDate?: Day,
    direction?: 'prev' | 'next',
    append = false,
  ): Thunk<{ items: NotationRecord[] } | undefined> =>
  async (dispatch, getState) => {
    const page = await dispatch(
      load({
        request: GetActivitiesService.loadById(programId, offset, limit, minDate, maxDate),
        place: PLACE,
        loaded: ({ diarynotations, next_start }) => {
          const held = append ? getState().home.coachProductNotations : undefined;
          const startOf = (side: typeof direction) => (direction === side && next_start) || null;
          const before = held?.data ?? [];
          const data = [...before, ...newIn(diarynotations, before, identityOf)];
          return DIARY_LIST_LOADED({
            coachProductNotations: {
              ...held,
              ...{ programId, data, prev_start: startOf('prev'), next_start: startOf('next') },
            },
          });
        },
      }),
    );
    return page && { items: page.diarynotations };
  };

type Days = Required<CoachProductNotations>['days'];

/** All pages of a program's entries, or of those between two days. Resolves to nothing when one of them fails. */
export const loadProgramEntries =
  (programId: ProgramId, limit?: number, days?: Days): Thunk<NotationRecord[] | undefined> =>
  async (dispatch) => {
    const data: NotationRecord[] = [];
    for (let offset: Offset = 0; offset !== null; ) {
      const request = GetActivitiesService.loadById(programId, offset, limit, days?.start, days?.end);
      const page = await dispatch(load({ request }));
      if (!page) return undefined;
      data.push(...newIn(page.diarynotations, data, identityOf));
      const next: Offset = page.next_start ?? null;
      offset = next && next > offset ? next : null;
    }
    return data;
  };

/** Replaces what is held by all entries between two days. Resolves to whether it did. */
export const loadProgramDays =
  (programId: ProgramId, days: Days, limit: number): Thunk<boolean> =>
  async (dispatch) => {
    const isNewest = claim(PLACE);
    const data = await dispatch(loadProgramEntries(programId, limit, days));
    if (!data) return false;
    if (isNewest()) {
      dispatch(DIARY_LIST_LOADED({ coachProductNotations: { programId, days, data, prev_start: 0 } }));
    }
    return true;
  };

/** Also of what is still on its way. */
export const clearCoachProductNotations = (): SyncThunk<void> => (dispatch) => {
  claim(PLACE);
  dispatch(DIARY_LIST_LOADED({ coachProductNotations: {} }));
};
