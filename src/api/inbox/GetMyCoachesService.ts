/*
 * Lists the member's coaches, each checked for a user id, which conversations are addressed by.
 */
import { path } from '../encoding';
import { request } from '../request';
import { listOf } from '../shape';
import { type CoachRecord, coachShape } from './records';

export const GetMyCoachesService = {
  getCoaches: () =>
    request<{ coaches: CoachRecord[] }>('GET_COACHES', 'get', path`v4/user/me/coach`, {
      shape: { coaches: listOf(coachShape) },
    }),
};
