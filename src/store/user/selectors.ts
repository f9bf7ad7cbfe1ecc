import type { RootState } from '../types';

export const selectUser = (state: RootState) => state.home.user;
/** Signed in, but it is not known yet as whom: what the record lacks may still be theirs. */
export const selectIsUnknown = ({ auth, home }: RootState) => auth.isLoggedIn && home.user.id === undefined;
export const selectPreferences = (state: RootState) => state.home.user.preferences;
