import { askBriefly } from '@/api/graphql/endpoints';
import { GET_USER_QUERY, letterQuery, letterShape } from '@/api/letters/records';
import { DIARY_LIST_LOADED } from '../diary/reducer';
import type { ProgramSchedule } from '../diary/state';
import type { SyncThunk, Thunk } from '../types';
import { claim } from '../work';
import { loadProgramEntries } from './coachProductNotations';

/** Kept for the next start, but only of the programs that the member still has. */
const hold =
  (programId: number, news: ProgramSchedule): SyncThunk<void> =>
  (dispatch, getState) => {
    const { programs, schedules } = getState().home;
    const held = Object.fromEntries(programs.map(({ id }) => [id, schedules[id]]));
    dispatch(DIARY_LIST_LOADED({ schedules: { ...held, [programId]: { ...schedules[programId], ...news } } }));
  };

/** Resolves to whether all the program's entries have come. */
export const loadSchedule =
  (programId: number): Thunk<boolean> =>
  async (dispatch) => {
    const isNewest = claim(['schedule', programId]);
    const entries = await dispatch(loadProgramEntries(programId));
    if (entries && isNewest()) dispatch(hold(programId, { entries }));
    return !!entries;
  };

/** Resolves to whether it is known which parts of the program's letter are written. */
export const loadWrittenParts =
  (programId: number): Thunk<boolean> =>
  async (dispatch) => {
    const isNewest = claim(['written parts', programId]);
    const reply = await askBriefly(undefined, letterQuery, letterShape, { orderId: programId });
    if (!reply) return false;
    const { getLetter: letter } = reply;
    const written = letter ? [letter.part1, letter.part2, letter.part3, letter.part4].map(Boolean) : [];
    if (isNewest()) dispatch(hold(programId, { written }));
    return true;
  };

/** Lets the letter service know who has come. Nothing shows its answer. */
export const greetLetterService = (): SyncThunk<void> => (_dispatch, getState) => {
  void askBriefly(undefined, GET_USER_QUERY, 'record', { userId: getState().home.user.id });
};
