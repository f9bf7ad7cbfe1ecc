/*
 * Stores what the storefront loaders bring into the shop slice. Each case replaces one whole list,
 * so nothing is merged with an earlier reply, and the last one to arrive wins.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ProductRecord, ShopRecord } from '@/api/shop/records';
import type { StorefrontPage } from '@/api/shop/ShopService';
import type { StorefrontSection } from '@/api/shop/storefrontRecords';
import type { ShopCases } from '../state';

/**
 * These are also keys of the shop state, since the reducer writes to `state[list]`.
 */
export type LatestList = 'latestCourses' | 'latestPrograms' | 'latestWorkouts';

export const STOREFRONT_LOADED = createAction<{ shops: ShopRecord[] }>('STOREFRONT_LOADED');
export const STOREFRONT_SECTION_LOADED = createAction<{ page: StorefrontPage; section: StorefrontSection[] }>(
  'STOREFRONT_SECTION_LOADED',
);
export const LATEST_PRODUCTS_LOADED = createAction<{ list: LatestList; products: ProductRecord[] }>(
  'LATEST_PRODUCTS_LOADED',
);

export function addStorefrontCases(builder: ShopCases): void {
  // The state here is an Immer draft: setting a field of `storeFront` counts, reassigning the
  // variable would not.
  builder
    .addCase(STOREFRONT_LOADED, ({ storeFront }, { payload }) => {
      storeFront.shops = payload.shops;
    })
    .addCase(STOREFRONT_SECTION_LOADED, ({ storeFront }, { payload: { page, section } }) => {
      // The page name is itself the key within `storeFront`.
      storeFront[page] = section;
    })
    .addCase(LATEST_PRODUCTS_LOADED, (state, { payload: { list, products } }) => {
      state[list] = products;
    });
}
