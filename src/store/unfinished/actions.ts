import { eraseMemberTraces } from '@/platform/memberTraces';
import { AUTH_MEMBER_KNOWN } from '../signIn/reducer';
import type { SyncThunk } from '../types';
import { UNFINISHED_DROPPED, UNFINISHED_KEPT, UNFINISHED_RETURNED } from './reducer';

/** Comes before a sign-out that the member did not ask for. */
export const keepUnfinished = (): SyncThunk => (dispatch, getState) => {
  // What was kept before has not been returned if the last sign-in brought no user record.
  const { home, once, training, unfinished: before } = getState();
  dispatch(
    UNFINISHED_KEPT({
      activeWorkouts: { ...before.activeWorkouts, ...home.activeWorkouts },
      currentWorkout: training.currentWorkout ?? before.currentWorkout,
      unanswered: [...once.unanswered, ...before.unanswered],
    }),
  );
};

/** Once it is known who has signed in: what the last member left is theirs alone. */
export const meetMember =
  (id: number): SyncThunk =>
  (dispatch, getState) => {
    const { auth, unfinished } = getState();
    const isSame = auth.memberId === id;
    if (!isSame) {
      dispatch(AUTH_MEMBER_KNOWN({ id }));
      if (auth.memberId !== null) void eraseMemberTraces();
    }
    const { activeWorkouts, currentWorkout, unanswered } = unfinished;
    if (Object.keys(activeWorkouts).length + unanswered.length === 0 && !currentWorkout) return;
    dispatch(isSame ? UNFINISHED_RETURNED(unfinished) : UNFINISHED_DROPPED());
  };
