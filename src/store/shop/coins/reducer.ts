/*
 * Puts the loaded coin packs into the shop state, where each load replaces the whole list held
 * before.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CoinPack } from '@/api/shop/CoinShopService';
import type { ShopCases } from '../state';

export const COIN_SHOP_LOADED = createAction<CoinPack[]>('SHOP_COIN_SHOP_LOADED');

export function addCoinShopCases(builder: ShopCases): void {
  builder.addCase(COIN_SHOP_LOADED, (state, { payload }) => {
    state.coinShopProducts = payload;
  });
}
