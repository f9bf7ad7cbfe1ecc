import type { UnknownAction } from '@reduxjs/toolkit';
import { callApi } from '@/api/callApi';
import type { RequestDescriptor } from '@/api/request';
import type { Thunk } from '../types';
import type { BusyFlag } from './busy';
import { whileBusy } from './kinds';

const claims = new Map<string, object>();

/** Claims a place in the slice. The returned check is true until a later load claims the same place. */
export function claim(place: readonly unknown[]): () => boolean {
  const key = place.join();
  const ticket = {};
  claims.set(key, ticket);
  return () => claims.get(key) === ticket;
}

interface Load<Result> {
  /** Loads for other dates go to the same place, and their replies may overtake each other. */
  place: readonly unknown[];
  busy?: BusyFlag;
  request: RequestDescriptor<{ result: Result }>;
  /** Nothing leaves what is held. */
  loaded: (result: Result) => UnknownAction | undefined;
}

/** Loads in silence, and stores the result unless a later load has been started. Returns it either way. */
export const loadNewest = <Result>({ place, busy, request, loaded }: Load<Result>): Thunk<Result | undefined> =>
  whileBusy(busy, async (dispatch) => {
    const isNewest = claim(place);
    const { error, payload } = await callApi(dispatch, request);
    if (error) return undefined;
    const action = isNewest() && loaded(payload.result);
    if (action) dispatch(action);
    return payload.result;
  });
