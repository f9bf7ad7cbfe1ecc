/*
 * Keeps what has been loaded of profiles, in four records that share the user's id as their key.
 * USER_LOADED fills all four at once, ITEM_REFRESHED later swaps one item inside a list that is
 * already held, and a reset brings back the empty records.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { LastId, ProfileUser, StreamItemRecord, UserId, WeekStats } from '@/api/social/records';
import { isReset } from '../../resets';
import { withItem } from '../streamItems';

interface LoadedProfile {
  user: ProfileUser;
  items: StreamItemRecord[];
  lastId: LastId;
  stats?: WeekStats;
}

export const USER_LOADED = createAction<LoadedProfile>('FRIEND_USER_LOADED');
export const ITEM_REFRESHED = createAction<{ item: StreamItemRecord; userId: UserId }>('FRIENDS_ITEM_REFRESHED');

type ByUser<Value> = Record<UserId, Value | undefined>;

const initialState = {
  users: {} as ByUser<ProfileUser>,
  streamitems: {} as ByUser<StreamItemRecord[]>,
  streamitemsLastId: {} as ByUser<{ id: LastId }>,
  stats: {} as ByUser<WeekStats>,
};

export const friendReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(USER_LOADED, (state, { payload: { user, items, lastId, stats } }) => {
      state.users[user.id] = user;
      state.streamitems[user.id] = items;
      state.streamitemsLastId[user.id] = { id: lastId };
      // A load without stats overwrites the earlier ones with undefined, so the four entries of a
      // user stem from the same load.
      state.stats[user.id] = stats;
    })
    .addCase(ITEM_REFRESHED, (state, { payload: { item, userId } }) => {
      const held = state.streamitems[userId];
      if (held) state.streamitems[userId] = withItem(held, item);
    })
    .addMatcher(isReset, () => initialState),
);
