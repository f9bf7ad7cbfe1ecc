import type { RootState } from '../types';

export const selectUser = (state: RootState) => state.home.user;
export const selectPreferences = (state: RootState) => state.home.user.preferences;
