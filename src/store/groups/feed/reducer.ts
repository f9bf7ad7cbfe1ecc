/*
 * Keeps the two lists of the open group's feed, each with a filter and a last id of its own.
 * Starting a load records which filter the list is for, and the answer is taken only if group and
 * filter still match. Merging a page and replacing an item are left to `withStreamPage` and
 * `withItem`.
 */
import { createAction } from '@reduxjs/toolkit';
import type { GroupId, ItemFilter, StreamItemRecord } from '@/api/social/records';
import type { SocialCases, SocialState } from '../../slices/social';
import { type LoadedPage, withItem, withStreamPage } from '../../social/streamItems';
import { isOpenGroup } from '../state';

/** The open group's posts have a list of their own. */
export type GroupListKey = 'groupitems' | 'postitems';

/**
 * `groupType` selects the state fields: 'postitems' leads to `postitems`, `postitemsLastId` and
 * `postitemsFilter`.
 */
interface FeedLoad {
  groupId: GroupId;
  groupType: GroupListKey;
  filter: ItemFilter | null;
}

export const GROUP_ITEMS_LOADING = createAction<FeedLoad>('SOCIAL_GROUP_ITEMS_LOADING');
export const GROUP_ITEMS_LOADED = createAction<FeedLoad & LoadedPage>('SOCIAL_GROUP_ITEMS_LOADED');
export const CLEAR_GROUP_ITEMS = createAction('SOCIAL_CLEAR_GROUP_ITEMS');
export const GROUP_ITEM_REFRESHED = createAction<{ item: StreamItemRecord; groupType: GroupListKey }>(
  'SOCIAL_GROUP_ITEM_REFRESHED',
);
export const SET_FLOW_FILTER = createAction<{ filter: ItemFilter }>('SOCIAL_SET_FLOW_FILTER');
export const CLEAR_FLOW_FILTER = createAction('SOCIAL_CLEAR_FLOW_FILTER');
export const GROUP_MESSAGE_DELETED = createAction<{ itemId: number }>('SOCIAL_GROUP_MESSAGE_DELETED');

/** False for the answer to a group or a filter that the member has left. */
const isWanted = (state: SocialState, { groupId, groupType, filter }: FeedLoad) =>
  isOpenGroup(state, groupId) && state[`${groupType}Filter`] === filter;

function emptyList(state: SocialState, list: GroupListKey): void {
  state[list] = [];
  state[`${list}LastId`] = null;
}

export function addGroupFeedCases(builder: SocialCases): void {
  builder
    .addCase(GROUP_ITEMS_LOADING, (state, { payload }) => {
      // A list under another filter is emptied at once, while a reload under the same filter keeps
      // its rows on show. The check must come before the filter is stored, as it compares with the
      // old one: going from 'group_post' to 'workout' would otherwise look like no change.
      if (!isWanted(state, payload)) emptyList(state, payload.groupType);
      state[`${payload.groupType}Filter`] = payload.filter;
    })
    .addCase(GROUP_ITEMS_LOADED, (state, { payload }) => {
      if (!isWanted(state, payload)) return;
      const list = payload.groupType;
      const feed = withStreamPage(state[list], state[`${list}LastId`], payload);
      // Without a merged page the list and its last id stay as they are.
      if (!feed) return;
      state[list] = feed.items;
      state[`${list}LastId`] = feed.lastId;
    })
    .addCase(CLEAR_GROUP_ITEMS, (state) => emptyList(state, 'groupitems'))
    .addCase(GROUP_ITEM_REFRESHED, (state, { payload }) => {
      state[payload.groupType] = withItem(state[payload.groupType], payload.item);
    })
    .addCase(SET_FLOW_FILTER, (state, { payload }) => {
      state.flowFilter = payload.filter;
    })
    .addCase(CLEAR_FLOW_FILTER, (state) => {
      state.flowFilter = null;
    })
    .addCase(GROUP_MESSAGE_DELETED, (state, { payload }) => {
      // The rows stay in both lists; only the id is noted as deleted.
      state.deletedPostIds.push(payload.itemId);
    });
}
