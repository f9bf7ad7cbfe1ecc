import { entryStatus, type NotationDataByType } from '@/api/diary/records';
import type { Thunk } from '../../types';
import { getNotation_nostate } from './actions';

/** An entry of the diary as it stands: null once it has been deleted, and nothing when the service does not say. */
export const loadStoredEntry =
  <Type extends 'image' | 'workout'>(type: Type, id: number): Thunk<NotationDataByType[Type] | null | undefined> =>
  async (dispatch) => {
    const stored = (await dispatch(getNotation_nostate(id, type))) as NotationDataByType[Type] | null | undefined;
    return stored && { ...stored, status: entryStatus(stored) };
  };
