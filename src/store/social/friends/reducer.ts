import { createAction } from '@reduxjs/toolkit';
import type { SocialUser, XpToplistEntry } from '@/api/social/records';
import { addFlagCases, type SocialCases } from '../state';

export const FRIENDS_LOADING = createAction('SOCIAL_FRIENDS_LOADING');
export const FRIENDS_LOADED = createAction<{ users: SocialUser[] }>('SOCIAL_FRIENDS_LOADED');
export const FACEBOOK_FRIENDS_LOADED = createAction<{ users?: SocialUser[] }>('SOCIAL_FACEBOOK_FRIENDS_LOADED');
export const FRIENDS_XP_TOPLIST_LOADING = createAction('SOCIAL_FRIENDS_XP_TOPLIST_LOADING');
export const FRIENDS_XP_TOPLIST_LOADED = createAction<{ users: XpToplistEntry[] }>('SOCIAL_FRIENDS_XP_TOPLIST_LOADED');
export const SEARCHING = createAction<{ text: string }>('SOCIAL_SEARCHING');
export const SEARCH_FINISHED = createAction<{ text: string; users: SocialUser[]; count?: number }>(
  'SOCIAL_SEARCH_FINISHED',
);
export const CLEAR_SEARCH_RESULT = createAction('SOCIAL_CLEAR_SEARCH_RESULT');
export const SENDING_FOLLOW_REQUEST = createAction('SOCIAL_SENDING_FOLLOW_REQUEST');
export const FOLLOW_REQUEST_SENT = createAction('SOCIAL_FOLLOW_REQUEST_SENT');
export const SENDING_STOP_FOLLOWING = createAction('SOCIAL_SENDING_STOP_FOLLOW');
export const STOP_FOLLOWING_SENT = createAction('SOCIAL_STOP_FOLLOWING_SENT');

export function addFriendsCases(builder: SocialCases): void {
  addFlagCases(builder, 'loadingFriends', FRIENDS_LOADING);
  addFlagCases(builder, 'loadingFriendsXpToplist', FRIENDS_XP_TOPLIST_LOADING);
  builder
    .addCase(FRIENDS_LOADED, (state, { payload }) => {
      state.users = payload.users;
      state.loadingFriends = false;
    })
    .addCase(FACEBOOK_FRIENDS_LOADED, (state, { payload }) => {
      state.facebookUsers = payload.users?.filter((user) => !user.is_friend) ?? [];
    })
    .addCase(FRIENDS_XP_TOPLIST_LOADED, (state, { payload }) => {
      state.xpToplistUsers = payload.users;
      state.loadingFriendsXpToplist = false;
    })
    .addCase(SEARCHING, (state, { payload }) => {
      state.searchText = payload.text;
      state.searchResult = [];
      state.searching = true;
    })
    .addCase(SEARCH_FINISHED, (state, { payload }) => {
      if (payload.text !== state.searchText) return;
      state.searchResult = payload.users;
      state.searchCount = payload.count;
      state.searching = false;
    })
    .addCase(CLEAR_SEARCH_RESULT, (state) => {
      state.searchText = null;
      state.searchResult = [];
      state.searchCount = 0;
      state.searching = false;
    });
}
