import { createAction } from '@reduxjs/toolkit';
import type { StreamItemRecord } from '@/api/social/records';
import type { SocialCases } from '../state';
import { type LoadedPage, withItem, withStreamPage } from '../streamItems';

export const ITEMS_LOADED = createAction<LoadedPage>('SOCIAL_ITEMS_LOADED');
export const CLEAR_ITEMS = createAction('SOCIAL_CLEAR_ITEMS');
export const ITEM_REFRESHED = createAction<{ item: StreamItemRecord }>('SOCIAL_ITEM_REFRESHED');

export function addFeedCases(builder: SocialCases): void {
  builder
    .addCase(ITEMS_LOADED, (state, { payload }) => {
      const items = withStreamPage(state.streamitems, state.streamitemsLastId, payload);
      if (!items) return;
      state.streamitems = items;
      state.streamitemsLastId = payload.lastId;
    })
    .addCase(CLEAR_ITEMS, (state) => {
      state.streamitems = [];
      state.streamitemsLastId = null;
    })
    .addCase(ITEM_REFRESHED, (state, { payload }) => {
      state.streamitems = withItem(state.streamitems, payload.item);
    });
}
