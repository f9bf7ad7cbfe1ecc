import { createAction } from '@reduxjs/toolkit';
import type { SocialUser, XpToplistEntry } from '@/api/social/records';
import type { SocialCases } from '../../slices/social';

export const FRIENDS_LOADED = createAction<{ users: SocialUser[] }>('SOCIAL_FRIENDS_LOADED');
export const FACEBOOK_FRIENDS_LOADED = createAction<{ users?: SocialUser[] }>('SOCIAL_FACEBOOK_FRIENDS_LOADED');
export const FRIENDS_XP_TOPLIST_LOADED = createAction<{ users: XpToplistEntry[] }>('SOCIAL_FRIENDS_XP_TOPLIST_LOADED');
export const SEARCHING = createAction<{ text: string }>('SOCIAL_SEARCHING');
export const SEARCH_FINISHED = createAction<{ text: string; users: SocialUser[]; count?: number }>(
  'SOCIAL_SEARCH_FINISHED',
);
export const CLEAR_SEARCH_RESULT = createAction('SOCIAL_CLEAR_SEARCH_RESULT');

export function addFriendsCases(builder: SocialCases): void {
  builder
    .addCase(FRIENDS_LOADED, (state, { payload }) => {
      state.users = payload.users;
    })
    .addCase(FACEBOOK_FRIENDS_LOADED, (state, { payload }) => {
      state.facebookUsers = payload.users?.filter((user) => !user.is_friend) ?? [];
    })
    .addCase(FRIENDS_XP_TOPLIST_LOADED, (state, { payload }) => {
      state.xpToplistUsers = payload.users;
    })
    .addCase(SEARCHING, (state, { payload }) => {
      state.searchText = payload.text;
      state.searchResult = [];
    })
    .addCase(SEARCH_FINISHED, (state, { payload }) => {
      if (payload.text !== state.searchText) return;
      state.searchResult = payload.users;
      state.searchCount = payload.count;
    })
    .addCase(CLEAR_SEARCH_RESULT, (state) => {
      state.searchText = null;
      state.searchResult = [];
      state.searchCount = 0;
    });
}
