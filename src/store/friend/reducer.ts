/*
 * Keeps what is known of other members' profiles and the progress of copy requests. Profiles,
 * stream items, last ids and statistics lie in records keyed by user id, so several members can be
 * held side by side. For loading a profile, refreshing an item and the three copy request steps, a
 * start action raises a flag which the success or the failure lowers. The reset matcher puts the
 * whole slice back to its initial state.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { CopyRequestRecord, LastId, ProfileUser, StreamItemRecord, UserId, WeekStats } from '@/api/social/records';
import { isReset } from '../resets';
import { withItem } from '../social/streamItems';

/**
 * What one profile load brings. It is stored under `user.id` in a single action, so that the user,
 * the items and the last id stay in step.
 */
interface LoadedProfile {
  user: ProfileUser;
  items: StreamItemRecord[];
  lastId: LastId;
  stats?: WeekStats;
}

export const USER_LOADING = createAction('FRIEND_USER_LOADING');
export const USER_LOADED = createAction<LoadedProfile>('FRIEND_USER_LOADED');
export const USER_LOADING_FAILED = createAction('FRIEND_USER_LOADING_FAILED');
export const ITEM_REFRESHING = createAction('FRIENDS_ITEM_REFRESHING');
/**
 * `userId` names the profile whose list holds the item; the reducer finds the list by it.
 */
export const ITEM_REFRESHED = createAction<{ item: StreamItemRecord; userId: UserId }>('FRIENDS_ITEM_REFRESHED');
export const ITEM_REFRESHING_FAILED = createAction('FRIENDS_ITEM_REFRESH_FAILED');
export const SENDING_FOLLOW_REQUEST = createAction('FRIENDS_SENDING_FOLLOW_REQUEST');
export const FOLLOW_REQUEST_SENT = createAction('FRIENDS_FOLLOW_REQUEST_SENT');
export const SENDING_STOP_FOLLOWING = createAction('FRIENDS_SENDING_STOP_FOLLOW');
export const STOP_FOLLOWING_SENT = createAction('FRIENDS_STOP_FOLLOWING_SENT');
export const SENDING_COPY_REQUEST = createAction('SENDING_COPY_REQUEST');
export const COPY_REQUEST_SENT = createAction('COPY_REQUEST_SENT');
/** Also sent by a screen, to take down the success that it has shown. */
export const COPY_REQUEST_FAIL = createAction('COPY_REQUEST_FAIL');
export const GETTING_COPY_REQUEST = createAction('GETTING_COPY_REQUEST');
export const COPY_REQUEST_LOADED = createAction<{ data: CopyRequestRecord }>('COPY_REQUEST_LOADED');
export const GETTING_COPY_REQUEST_FAIL = createAction('GETTING_COPY_REQUEST_FAIL');
export const ACCEPTING_COPY_REQUEST = createAction('ACCEPTING_COPY_REQUEST');
export const ACCEPT_COPY_REQUEST_LOADED = createAction<{ templateId: number }>('ACCEPT_COPY_REQUEST_LOADED');
/** Also sent by a screen, to take down the success that it has shown. */
export const ACCEPTING_COPY_REQUEST_FAIL = createAction('ACCEPTING_COPY_REQUEST_FAIL');

/**
 * `undefined` is part of the value type because a member who hasn't been loaded has no entry, and
 * a reader must handle that.
 */
type ByUser<Value> = Record<UserId, Value | undefined>;

const initialState = {
  users: {} as ByUser<ProfileUser>,
  streamitems: {} as ByUser<StreamItemRecord[]>,
  streamitemsLastId: {} as ByUser<{ id: LastId }>,
  stats: {} as ByUser<WeekStats>,
  loadingUser: false,
  refreshingItem: false,
  sendingCopyRequest: false,
  copyRequest: { success: false },
  gettingCopyRequest: false,
  /** `template_id` is added when it has been accepted. */
  copyRequestData: null as (Partial<CopyRequestRecord> & { template_id?: number }) | null,
  acceptingCopyRequest: false,
  acceptCopyRequest: { success: false },
};

/**
 * Builds a case reducer for fixed fields: it copies the state and lays them over it, ignoring the
 * payload. `set({ loadingUser: true })` leaves `users` and the rest as they are.
 */
const set = (fields: Partial<typeof initialState>) => (state: typeof initialState) => ({ ...state, ...fields });

export const friendReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(USER_LOADING, set({ loadingUser: true }))
    .addCase(USER_LOADING_FAILED, set({ loadingUser: false }))
    .addCase(USER_LOADED, (state, { payload: { user, items, lastId, stats } }) => {
      state.loadingUser = false;
      state.users[user.id] = user;
      state.streamitems[user.id] = items;
      state.streamitemsLastId[user.id] = { id: lastId };
      // Without statistics in the payload this writes `undefined` over an older value, so no
      // outdated week remains.
      state.stats[user.id] = stats;
    })
    .addCase(ITEM_REFRESHING, set({ refreshingItem: true }))
    .addCase(ITEM_REFRESHING_FAILED, set({ refreshingItem: false }))
    .addCase(ITEM_REFRESHED, (state, { payload: { item, userId } }) => {
      state.refreshingItem = false;
      const held = state.streamitems[userId];
      // Only a list that is held is updated: an item for a member whose profile was never loaded
      // doesn't create one.
      if (held) state.streamitems[userId] = withItem(held, item);
    })
    .addCase(SENDING_COPY_REQUEST, set({ sendingCopyRequest: true }))
    .addCase(COPY_REQUEST_SENT, set({ sendingCopyRequest: false, copyRequest: { success: true } }))
    .addCase(COPY_REQUEST_FAIL, set({ sendingCopyRequest: false, copyRequest: { success: false } }))
    .addCase(GETTING_COPY_REQUEST, set({ gettingCopyRequest: true }))
    .addCase(GETTING_COPY_REQUEST_FAIL, set({ gettingCopyRequest: false, copyRequestData: null }))
    .addCase(COPY_REQUEST_LOADED, (state, { payload }) => {
      state.gettingCopyRequest = false;
      state.copyRequestData = payload.data;
    })
    .addCase(ACCEPTING_COPY_REQUEST, set({ acceptingCopyRequest: true }))
    .addCase(ACCEPTING_COPY_REQUEST_FAIL, set({ acceptingCopyRequest: false, acceptCopyRequest: { success: false } }))
    .addCase(ACCEPT_COPY_REQUEST_LOADED, (state, { payload }) => {
      state.acceptingCopyRequest = false;
      state.acceptCopyRequest = { success: true };
      // Adds the template's id to the request data already held. Spreading null gives an empty
      // object, so with nothing held the result is just `{ template_id }`.
      state.copyRequestData = { ...state.copyRequestData, template_id: payload.templateId };
    })
    .addMatcher(isReset, () => initialState),
);
