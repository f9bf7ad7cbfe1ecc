import { createAction } from '@reduxjs/toolkit';
import type { StreamItemRecord } from '@/api/social/records';
import { addFlagCases, type SocialCases } from '../state';
import { type LoadedPage, withItem, withStreamPage } from '../streamItems';

export const ITEMS_LOADING = createAction('SOCIAL_ITEMS_LOADING');
export const ITEMS_LOADED = createAction<LoadedPage>('SOCIAL_ITEMS_LOADED');
export const ITEMS_LOADING_FAILED = createAction('SOCIAL_ITEMS_LOADING_FAILED');
export const CLEAR_ITEMS = createAction('SOCIAL_CLEAR_ITEMS');
export const ITEM_REFRESHING = createAction('SOCIAL_ITEM_REFRESHING');
export const ITEM_REFRESHED = createAction<{ item: StreamItemRecord }>('SOCIAL_ITEM_REFRESHED');
export const ITEM_REFRESH_FAILED = createAction('SOCIAL_ITEM_REFRESH_FAILED');

export function addFeedCases(builder: SocialCases): void {
  addFlagCases(builder, 'streamitemsLoading', ITEMS_LOADING, ITEMS_LOADING_FAILED);
  addFlagCases(builder, 'refreshingItem', ITEM_REFRESHING, ITEM_REFRESH_FAILED);
  builder
    .addCase(ITEMS_LOADED, (state, { payload }) => {
      state.streamitemsLoading = false;
      const items = withStreamPage(state.streamitems, state.streamitemsLastId, payload);
      if (!items) return;
      state.streamitems = items;
      state.streamitemsLastId = payload.lastId;
    })
    .addCase(CLEAR_ITEMS, (state) => {
      state.streamitems = [];
      state.streamitemsLastId = null;
      state.streamitemsLoading = false;
    })
    .addCase(ITEM_REFRESHED, (state, { payload }) => {
      state.refreshingItem = false;
      state.streamitems = withItem(state.streamitems, payload.item);
    });
}
