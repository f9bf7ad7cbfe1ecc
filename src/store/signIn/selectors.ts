import type { RootState } from '../types';

export const selectAuth = (state: RootState) => state.auth;
export const selectIsLoggedIn = (state: RootState) => state.auth.isLoggedIn;

/** Whether a record has told who is signed in, or was the last. */
export const selectIsMemberKnown = ({ auth }: RootState) => auth.memberId !== null && !auth.isStranger;
