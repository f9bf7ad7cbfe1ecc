import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { NotationRecord } from '@/api/diary/records';
import type { Day } from '@/lib/days';
import type { Thunk } from '../../types';
import { load } from '../../work';
import { DIARY_LIST_LOADED } from './reducer';

/** Loads a page of a coach program's entries. `direction` says on which side of it the reply's next offset lies. */
export const loadCoachProductNotations =
  (
    programId: number | string,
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
        loaded: ({ diarynotations, next_start }) => {
          const held = (append && getState().home.coachProductNotations.data) || [];
          const startOf = (side: typeof direction) => (direction === side && next_start) || null;
          const data = [...held, ...diarynotations];
          return DIARY_LIST_LOADED({
            coachProductNotations: { prev_start: startOf('prev'), next_start: startOf('next'), data },
          });
        },
      }),
    );
    return page && { items: page.diarynotations };
  };

/** @public For a coach program's screen, when it closes. */
export const clearCoachProductNotations = () => DIARY_LIST_LOADED({ coachProductNotations: {} });
