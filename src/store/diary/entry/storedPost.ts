import { callApi } from '@/api/callApi';
import { GetNotationService } from '@/api/diary/notationServices';
import type { AnyNotationData } from '@/api/diary/records';
import { isGone } from '@/api/ResponseError';
import type { Thunk } from '../../types';

/** A post of the diary as it stands: null once it has been deleted, and nothing when the service does not say. */
export const loadStoredPost =
  (id: number): Thunk<AnyNotationData | null | undefined> =>
  async (dispatch) => {
    const { error, payload } = await callApi(dispatch, GetNotationService.load(id, 'image'));
    if (error) return isGone(payload) ? null : undefined;
    return payload.result;
  };
