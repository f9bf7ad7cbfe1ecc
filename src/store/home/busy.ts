import { createAction } from '@reduxjs/toolkit';
import type { HomeCases, homeBusy } from './reducer';

/** Only a flag that a restore switches off can be switched on. */
export type BusyFlag = keyof typeof homeBusy;

export const WORK_STARTED = createAction<BusyFlag>('HOME_WORK_STARTED');
export const WORK_ENDED = createAction<BusyFlag>('HOME_WORK_ENDED');

export function addBusyCases(builder: HomeCases): void {
  builder
    .addCase(WORK_STARTED, (state, { payload: flag }) => {
      state[flag] = true;
    })
    .addCase(WORK_ENDED, (state, { payload: flag }) => {
      state[flag] = false;
    });
}
