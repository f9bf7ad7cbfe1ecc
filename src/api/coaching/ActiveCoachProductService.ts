/*
 * Reads one coaching program of the member by its id, with the diary entries' notations asked for
 * unless the caller passes false.
 */
import { path } from '../encoding';
import { request } from '../request';
import { type ActiveProgramRecord, activeProgramShape } from './records';

export const ActiveCoachProductService = {
  getActiveCoachProduct: (id: number | string, include_notations = true) =>
    request<ActiveProgramRecord>('GET_ACTIVE_COACH_PRODUCT', 'get', path`v5/user/me/coachproduct/${id}`, {
      params: { include_notations },
      shape: activeProgramShape,
    }),
};
