import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  ADD_ZEZO_STREAK,
  type FollowedStreak,
  followedStreaksShape,
  LIST_ZEZO_STREAKS,
  REMOVE_ZEZO_STREAK,
  type StreakOutcome,
} from '@/api/gamification/followedStreaks';
import type { StreakRecord } from '@/api/gamification/streaks';
import { initApollo } from '@/api/graphql/apollo';
import { readShape } from '@/api/shape';
import { setMainStreakDialogDisplayed, setMainStreakInfo } from '@/store/gamification/actions';
import type { SyncThunk, Thunk } from '@/store/types';
import { mainStreakOf, type useStreaks } from './streaks';

const context = { clientName: 'pelno' };

/**
 * Tells whether the service did it, also when only its answer was lost: `isDone` finds that in the followed streaks.
 * Every screen that lists them has the new list.
 */
async function change<Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Record<string, StreakOutcome>, Variables>,
  variables: Variables,
  isDone: (followed: readonly FollowedStreak[]) => boolean,
): Promise<boolean> {
  const client = initApollo();
  const reply = await client
    .mutate<Record<string, StreakOutcome>>({ mutation, variables, context })
    .catch(() => undefined);
  const list = await client
    .query({ query: LIST_ZEZO_STREAKS, context, fetchPolicy: 'network-only' })
    .catch(() => undefined);
  if (Object.values(reply?.data ?? {}).some((outcome) => outcome?.success === true)) return true;
  const followed = readShape(list?.data, followedStreaksShape);
  return !!followed && isDone(followed.listZezoStreaks);
}

export const followStreak = (streakId: string) =>
  change(ADD_ZEZO_STREAK, { streakId, master: false }, (followed) => followed.some(({ id }) => id === streakId));

/** Makes it the streak on the member's pictures. */
export const setMainStreak =
  (streak: StreakRecord): Thunk<boolean> =>
  async (dispatch) => {
    const { id: streakId } = streak;
    const done = await change(ADD_ZEZO_STREAK, { streakId, master: true }, (followed) =>
      followed.some(({ id, master }) => id === streakId && master),
    );
    if (done) dispatch(setMainStreakInfo(mainStreakOf(streak)));
    return done;
  };

/** Keeps the member's pictures at the main streak as it is now: another phone may have chosen another, or left it. */
export const showMainStreak =
  ({ streaks, hasMain }: ReturnType<typeof useStreaks>): SyncThunk =>
  (dispatch, getState) => {
    const main = streaks?.ongoing.find(({ master }) => master);
    if (main) dispatch(setMainStreakInfo(mainStreakOf(main)));
    else if (streaks && !hasMain && getState().home.zezoMainStreak?.id) dispatch(setMainStreakInfo(null));
  };

/** Without a main streak, the member is asked for another one. */
export const leaveStreak =
  (streakId: string, isMain: boolean): Thunk<boolean> =>
  async (dispatch) => {
    const done = await change(REMOVE_ZEZO_STREAK, { streakId }, (followed) =>
      followed.every(({ id }) => id !== streakId),
    );
    if (done && isMain) {
      dispatch(setMainStreakInfo(null));
      dispatch(setMainStreakDialogDisplayed(false));
    }
    return done;
  };
