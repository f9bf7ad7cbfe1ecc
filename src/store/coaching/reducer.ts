/*
 * Keeps loaded programs by id in the home state, and takes a program that is gone out of both that
 * map and the paged list beside it.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { withoutEntry } from '../paging';
import type { HomeCases } from '../slices/home';

export const initialCoachingState = {
  activePrograms: {} as Partial<Record<number | string, ActiveProgramRecord>>,
};

export const ACTIVE_PROGRAM_LOADED = createAction<{ program: ActiveProgramRecord }>('HUB_PROGRAM_LOADED');
export const ACTIVE_PROGRAM_GONE = createAction<{ id: number | string }>('HUB_PROGRAM_GONE');
export const RESET_NEW_MESSAGES_FOR_COACH_PRODUCT = createAction<{ id: number | string }>(
  'RESET_NEW_MESSAGES_FOR_COACH_PRODUCT',
);

export function addCoachingCases(builder: HomeCases): void {
  builder
    .addCase(ACTIVE_PROGRAM_LOADED, (state, { payload: { program } }) => {
      state.activePrograms[program.id] = program;
    })
    .addCase(ACTIVE_PROGRAM_GONE, (state, { payload: { id } }) => {
      delete state.activePrograms[id];
      const { items, due } = withoutEntry(state.programs, state.programsNextOffset, id);
      // Has to run before the list is replaced: with 5 held and 4 left the count falls by 1, and
      // for an id that the list lacks by 0.
      state.programCount -= state.programs.length - items.length;
      Object.assign(state, { programs: items, programsNextOffset: due });
    })
    .addCase(RESET_NEW_MESSAGES_FOR_COACH_PRODUCT, (state, { payload }) => {
      const program = state.activePrograms[payload.id];
      // A program that is not held stays absent, so no partial record arises.
      if (program) program.new_chat_messages = 0;
    });
}
