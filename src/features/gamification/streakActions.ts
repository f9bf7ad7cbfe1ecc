import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  ADD_ZEZO_STREAK,
  LIST_ZEZO_STREAKS,
  REMOVE_ZEZO_STREAK,
  type StreakOutcome,
} from '@/api/gamification/followedStreaks';
import type { StreakRecord } from '@/api/gamification/streaks';
import { initApollo } from '@/api/graphql/apollo';
import { setMainStreakDialogDisplayed, setMainStreakInfo } from '@/store/home/gamification/actions';
import type { Thunk } from '@/store/types';
import { mainStreakOf } from './streaks';

const context = { clientName: 'pelno' };

/** Tells whether the service did it. If so, every screen that lists the followed streaks has the new list. */
async function change<Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Record<string, StreakOutcome>, Variables>,
  variables: Variables,
): Promise<boolean> {
  const client = initApollo();
  const reply = await client
    .mutate<Record<string, StreakOutcome>>({ mutation, variables, context })
    .catch(() => undefined);
  if (!Object.values(reply?.data ?? {}).some((outcome) => outcome?.success === true)) return false;
  await client.query({ query: LIST_ZEZO_STREAKS, context, fetchPolicy: 'network-only' }).catch(() => {});
  return true;
}

export const followStreak = (streakId: string) => change(ADD_ZEZO_STREAK, { streakId, master: false });

/** Makes it the streak on the member's pictures. */
export const setMainStreak =
  (streak: StreakRecord): Thunk<boolean> =>
  async (dispatch) => {
    const done = await change(ADD_ZEZO_STREAK, { streakId: streak.id, master: true });
    if (done) dispatch(setMainStreakInfo(mainStreakOf(streak)));
    return done;
  };

/** Without a main streak, the member is asked for another one. */
export const leaveStreak =
  (streakId: string, isMain: boolean): Thunk<boolean> =>
  async (dispatch) => {
    const done = await change(REMOVE_ZEZO_STREAK, { streakId });
    if (done && isMain) {
      dispatch(setMainStreakInfo(null));
      dispatch(setMainStreakDialogDisplayed(false));
    }
    return done;
  };
