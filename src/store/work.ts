import type { UnknownAction } from '@reduxjs/toolkit';
import { isGone } from '@/api/ResponseError';
import { isUnasked } from '@/lib/unasked';
import { pageOnTop } from '@/navigation/AppNavigation';
import { type BusyFlag, WORK_ENDED, WORK_STARTED } from './busy';
import { type Tell, tellFailed } from './dialogs';
import { asSaving, outcomeOf, type Sendable, sendAndTell } from './sending';
import type { SyncThunk, Thunk } from './types';

/** Holds a flag up for as long as the work takes, however it ends. Nothing or false as its result means that it failed. */
export const whileBusy =
  <Result>(flag: BusyFlag | undefined, work: Thunk<Result>): Thunk<Result> =>
  async (dispatch) => {
    if (!flag) return dispatch(work);
    let result: Result | undefined;
    dispatch(WORK_STARTED(flag));
    try {
      result = await dispatch(work);
      return result;
    } finally {
      dispatch(WORK_ENDED({ ...flag, failed: !result }));
    }
  };

const claims = new Map<string, object>();

/** Against races: claims a place in the store. The returned check is true until a later load claims the same place. */
export function claim(place: readonly unknown[]): () => boolean {
  const key = place.join();
  const ticket = {};
  claims.set(key, ticket);
  return () => claims.get(key) === ticket;
}

interface Load<Body extends { result: unknown }> {
  request: Sendable<Body>;
  /** What to store of the result. Nothing leaves what is held. */
  loaded?: (result: Body['result']) => UnknownAction | undefined;
  /** For the few values that a failure resets. Without it, a failed load leaves what is held. */
  failed?: () => UnknownAction;
  /** Drops what is held once the service no longer has it. */
  gone?: () => UnknownAction;
  /** Where loads for several dates or members fill one place: the newest is stored, also when its reply comes first. */
  place?: readonly unknown[];
  busy?: BusyFlag;
  /**
   * Tells the member of a failure, unless they have moved on. Most loads leave that to the screen, which shows it in place
   * of the contents.
   */
  tell?: Tell;
}

/** `load` for the one thing that a page is about. Resolves to null once the service no longer has it. */
export const loadOne = <Body extends { result: unknown }>(
  { request, loaded, failed, gone, place, busy, tell }: Load<Body>,
  isLost: (failure: Error) => boolean = isGone,
): Thunk<Body['result'] | null | undefined> =>
  whileBusy(busy, async (dispatch) => {
    const isNewest = place ? claim(place) : () => true;
    // The page says already that it has failed.
    const isQuiet = isUnasked();
    const { isOnTop } = pageOnTop();
    const { error, payload } = await dispatch(outcomeOf(request));
    if (error && !isQuiet && isOnTop()) tell?.(payload);
    const isGoneNow = error && isLost(payload);
    const action = isNewest() && (error ? ((isGoneNow && gone) || failed)?.() : loaded?.(payload.result));
    if (action) dispatch(action);
    if (error) return isGoneNow ? null : undefined;
    return payload.result;
  });

/** Resolves to the result, or to nothing after a failure. */
export const load = <Body extends { result: unknown }>(work: Load<Body>) =>
  loadOne(work, () => false) as Thunk<Body['result'] | undefined>;

interface Save<Body extends { result?: unknown }> {
  request: Sendable<Body>;
  /** What follows a success, such as a reload. The save ends after it. */
  saved?: (result: Body['result']) => UnknownAction | SyncThunk<unknown> | undefined;
  busy?: BusyFlag;
  /** Tells the member of a failure; null when the caller does. */
  tell?: Tell | null;
}

/** Saves or deletes. Resolves to whether it worked. */
export const save = <Body extends { result?: unknown }>({
  request,
  saved,
  busy,
  tell = tellFailed('connection_error'),
}: Save<Body>): Thunk<boolean> =>
  whileBusy(busy, async (dispatch) => {
    const page = pageOnTop();
    const { error, payload } = await dispatch(tell ? sendAndTell(request, tell) : asSaving(outcomeOf(request)));
    if (error) return false;
    const next = saved?.(payload.result);
    if (next) await page.goOn(() => dispatch(next as SyncThunk<unknown>));
    return true;
  });
