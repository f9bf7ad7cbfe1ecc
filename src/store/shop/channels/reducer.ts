/*
 * Defines the actions for the channels and how they change the shop state: the paged list of all
 * shops, the details of single ones, the member's own list and the selected one. The list and the
 * selection change by separate actions, so whoever replaces the list has to see to the selection
 * too.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ShopRecord } from '@/api/shop/records';
import { keep } from '../../latest';
import { withPage } from '../../paging';
import type { ShopCases } from '../state';

type Id = number | string;

export const SHOPS_LOADED = createAction<{ offset: number; shops: ShopRecord[]; shop_count: number }>('SHOPS_LOADED');
export const SHOP_LOADED = createAction<{ id: Id; shop: ShopRecord }>('SHOP_LOADED');
export const SHOPS_USER_LOADED = createAction<{ userShops: ShopRecord[] }>('SHOPS_USER_LOADED');
export const SELECT_USER_SHOP = createAction<{ userShopId: Id | null }>('SELECT_USER_SHOP');

export function addChannelCases(builder: ShopCases): void {
  builder
    .addCase(SHOPS_LOADED, (state, { payload: { offset, shops, shop_count } }) => {
      // With 10 held, a page at offset 10 that brings nothing new leaves 10, which isn't above the
      // offset, so shopCount becomes 10.
      const all = withPage(state.shops, state.shops.length, offset, shops);
      // The count includes those that could not be read, so a page without new ones is the end too.
      if (all) Object.assign(state, { shops: all, shopCount: all.length > offset ? shop_count : all.length });
    })
    .addCase(SHOP_LOADED, (state, { payload: { id, shop } }) => {
      state.shopDetails = keep(state.shopDetails, shop, id);
    })
    .addCase(SHOPS_USER_LOADED, (state, { payload }) => {
      state.userShops = payload.userShops;
    })
    .addCase(SELECT_USER_SHOP, (state, { payload }) => {
      state.selectedUserShopId = payload.userShopId;
    });
}
