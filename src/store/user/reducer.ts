/*
 * Defines the actions that carry the member's record, health profile, confirmed challenges and
 * requested tab, and writes their payloads into the home slice.
 */
import { createAction } from '@reduxjs/toolkit';
import type { UserProfile } from '@/api/user/records';
import type { HomeCases } from '../slices/home';
import type { HeldUser } from './state';

export const USER_LOADED = createAction<{ user: HeldUser }>('HOME_USER_LOADED');
export const USER_PROFILE_LOADED = createAction<{ userProfile: UserProfile }>('USER_PROFILE_LOADED');
export const REGISTER_CHALLENGE_CONSENT = createAction<{ challengeId: number }>('REGISTER_CHALLENGE_CONSENT');
export const SET_CURRENT_BOTTOM_TAB = createAction<{ name: string }>('SET_CURRENT_BOTTOM_TAB');

export function addUserCases(builder: HomeCases): void {
  builder
    .addCase(USER_LOADED, (state, { payload }) => {
      // The record is replaced whole, not merged, so a sender must complete it first, as fetchUser
      // does through completeUser.
      state.user = payload.user;
    })
    .addCase(USER_PROFILE_LOADED, (state, { payload }) => {
      state.userProfile = payload.userProfile;
    })
    .addCase(REGISTER_CHALLENGE_CONSENT, (state, { payload }) => {
      // Appends without looking for the id, so read this list by membership, not by length.
      state.challengeConsent.push(payload.challengeId);
    })
    .addCase(SET_CURRENT_BOTTOM_TAB, (state, { payload }) => {
      state.bottomTab = payload.name;
    });
}
