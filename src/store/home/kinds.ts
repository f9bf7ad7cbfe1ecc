import type { UnknownAction } from '@reduxjs/toolkit';
import { callApi } from '@/api/callApi';
import type { RequestDescriptor } from '@/api/request';
import { showConnectionError } from '../alerts';
import type { Thunk } from '../types';
import { type BusyFlag, WORK_ENDED, WORK_STARTED } from './busy';

// The kinds of action that fill the `home` slice. A plain setter needs nothing from here: it returns its action.

/** Holds a flag up for as long as the work takes, however it ends. */
export const whileBusy =
  <Result>(busy: BusyFlag | undefined, work: Thunk<Result>): Thunk<Result> =>
  async (dispatch) => {
    if (busy) dispatch(WORK_STARTED(busy));
    try {
      return await dispatch(work);
    } finally {
      if (busy) dispatch(WORK_ENDED(busy));
    }
  };

interface Load<Body> {
  busy?: BusyFlag;
  request: RequestDescriptor<Body>;
  loaded: (reply: Body) => UnknownAction;
  /** For the few values that a failure resets. Without it, a failed load leaves what is held. */
  failed?: () => UnknownAction;
}

/** Loads in silence. Returns the reply, or nothing after a failure. */
export const loader = <Body>({ busy, request, loaded, failed }: Load<Body>): Thunk<Body | undefined> =>
  whileBusy(busy, async (dispatch) => {
    const { error, payload } = await callApi(dispatch, request);
    if (error) {
      if (failed) dispatch(failed());
      return undefined;
    }
    dispatch(loaded(payload));
    return payload;
  });

interface Operation<Body> {
  busy?: BusyFlag;
  request: RequestDescriptor<Body>;
  /** What the member is told when it fails. */
  alert: string;
  done?: (reply: Body) => UnknownAction;
}

/** Saves or deletes. Returns the reply, or nothing after a failure. */
export const operation = <Body>({ busy, request, alert, done }: Operation<Body>): Thunk<Body | undefined> =>
  whileBusy(busy, async (dispatch) => {
    const { error, payload } = await callApi(dispatch, request);
    if (error) {
      showConnectionError(alert);
      return undefined;
    }
    if (done) dispatch(done(payload));
    return payload;
  });

/** Stores nothing: resolves with the reply's `result`, and rejects after a failure. */
export const withoutState =
  <Body extends { result?: unknown }>(request: RequestDescriptor<Body>): Thunk<Body['result']> =>
  async (dispatch) => {
    const { error, payload } = await callApi(dispatch, request);
    if (error) throw new Error(`${request.type} failed`, { cause: payload });
    return payload.result;
  };

/** Where the next page of a list starts; null when there is none. */
export type Offset = number | null;

/**
 * The list after a page has arrived: offset 0 replaces it, and the page that is due is appended.
 * Any other page (a double, or one from before a refresh) gives undefined, and the reducer must change nothing.
 */
export function withPage<Item>(held: readonly Item[], due: Offset, offset: number, page: readonly Item[]) {
  if (offset === 0) return [...page];
  return offset === due ? [...held, ...page] : undefined;
}
