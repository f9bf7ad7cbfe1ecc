import { createAction } from '@reduxjs/toolkit';
import type { StreamItemRecord } from '@/api/social/records';
import { NOTATION_DELETED } from '../../diary/reducer';
import type { SocialCases } from '../../slices/social';
import { type LoadedPage, withItem, withStreamPage } from '../streamItems';

export const ITEMS_LOADED = createAction<LoadedPage>('SOCIAL_ITEMS_LOADED');
export const CLEAR_ITEMS = createAction('SOCIAL_CLEAR_ITEMS');
export const ITEM_REFRESHED = createAction<{ item: StreamItemRecord }>('SOCIAL_ITEM_REFRESHED');

/** A feed names a photo entry in two ways. */
const entryTypes: Partial<Record<string, string>> = { workout: 'workout', image: 'image', image_notation: 'image' };

export function addFeedCases(builder: SocialCases): void {
  builder
    .addCase(ITEMS_LOADED, (state, { payload }) => {
      const feed = withStreamPage(state.streamitems, state.streamitemsLastId, payload);
      if (!feed) return;
      state.streamitems = feed.items;
      state.streamitemsLastId = feed.lastId;
    })
    .addCase(CLEAR_ITEMS, (state) => {
      state.streamitems = [];
      state.streamitemsLastId = null;
    })
    .addCase(NOTATION_DELETED, (state, { payload: { type, data } }) => {
      if (!data.id) return;
      for (const list of ['streamitems', 'groupitems', 'postitems'] as const) {
        state[list] = state[list].filter((item) => entryTypes[item.type] !== type || item.object.id !== data.id);
      }
    })
    .addCase(ITEM_REFRESHED, (state, { payload }) => {
      state.streamitems = withItem(state.streamitems, payload.item);
    });
}
