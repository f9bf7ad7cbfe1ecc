import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { CoinPack } from '@/api/shop/CoinShopService';
import type { ProductRecord, ShopProductList, ShopRecord } from '@/api/shop/records';
import type { StorefrontSection } from '@/api/shop/storefrontRecords';
import type { Latest } from '../latest';

/** What searches and long lists find stays in their screens: this slice is saved, and read at every start. */
export const initialState = {
  storeFront: {
    shops: [] as ShopRecord[],
    startpage: [] as StorefrontSection[],
    course: [] as StorefrontSection[],
    ptonline: [] as StorefrontSection[],
    workout: [] as StorefrontSection[],
    program: [] as StorefrontSection[],
  },
  latestCourses: [] as ProductRecord[],
  latestPrograms: [] as ProductRecord[],
  latestWorkouts: [] as ProductRecord[],
  /** All channels, as far as they have been paged through. */
  shops: [] as ShopRecord[],
  shopCount: 0,
  userShops: [] as ShopRecord[],
  /** Null until one is chosen, and when none is left. */
  selectedUserShopId: null as number | string | null,
  shopDetails: [] as Latest<ShopRecord>,
  /** By shop and kind. */
  shopProducts: [] as Latest<ShopProductList>,
  productDetails: [] as Latest<ProductRecord>,
  coinShopProducts: [] as CoinPack[],
};

export type ShopState = typeof initialState;
export type ShopCases = ActionReducerMapBuilder<ShopState>;
