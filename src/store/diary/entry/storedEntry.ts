import { callApi } from '@/api/callApi';
import { GetNotationService } from '@/api/diary/notationServices';
import type { NotationDataByType } from '@/api/diary/records';
import { isGone } from '@/api/ResponseError';
import type { Thunk } from '../../types';

/**
 * An entry of the diary as it stands: null once it has been deleted, and nothing when the service does not say. One
 * that comes without a status has been performed.
 */
export const loadStoredEntry =
  <Type extends 'image' | 'workout'>(type: Type, id: number): Thunk<NotationDataByType[Type] | null | undefined> =>
  async (dispatch) => {
    const { error, payload } = await callApi(dispatch, GetNotationService.load(id, type));
    if (error) return isGone(payload) ? null : undefined;
    const stored = payload.result as NotationDataByType[Type];
    return { ...stored, status: stored.status ?? 'performed' };
  };
