import { eraseMemberTraces } from '@/platform/memberTraces';
import { AUTH_MEMBER_KNOWN } from '../signIn/reducer';
import { selectIsMemberKnown } from '../signIn/selectors';
import type { SyncThunk } from '../types';
import { UNFINISHED_DROPPED, UNFINISHED_KEPT, UNFINISHED_RETURNED } from './reducer';

/** Comes before a sign-out that the member did not ask for. */
export const keepUnfinished = (): SyncThunk => (dispatch, getState) => {
  const { brp, home, once, training } = getState();
  // Whoever it was, the next sign-in may be someone else's. What an earlier member has left goes on waiting for them.
  if (!selectIsMemberKnown(getState())) return;
  const { activeWorkouts } = home;
  const { currentWorkout } = training;
  dispatch(UNFINISHED_KEPT({ activeWorkouts, currentWorkout, unanswered: once.unanswered, orders: brp.orders }));
};

/** Once it is known who has signed in: what the last member left is theirs alone. */
export const meetMember =
  (id: number): SyncThunk =>
  (dispatch, getState) => {
    const { auth, unfinished } = getState();
    const isSame = auth.memberId === id;
    if (!isSame || auth.isStranger) dispatch(AUTH_MEMBER_KNOWN({ id }));
    if (!isSame && auth.memberId !== null) void eraseMemberTraces();
    const { activeWorkouts, currentWorkout, unanswered, orders } = unfinished;
    const parts = [...Object.keys(activeWorkouts), ...unanswered, ...orders, currentWorkout];
    if (!parts.some(Boolean)) return;
    dispatch(isSame ? UNFINISHED_RETURNED(unfinished) : UNFINISHED_DROPPED());
  };
