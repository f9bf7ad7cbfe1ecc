/*
 * Keeps the products of the shop state: lists by shop and kind, and details by product id. The
 * same product can be held both as a card and as a detail, so a loaded detail also corrects the
 * cards.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ProductRecord, ShopKind, ShopProductList } from '@/api/shop/records';
import { find, keep } from '../../latest';
import type { ShopCases } from '../state';

export const PRODUCTS_LOADED = createAction<{
  shopId: number | string;
  productType: ShopKind;
  products: ShopProductList;
}>('PRODUCTS_LOADED');
export const PRODUCT_LOADED = createAction<{ product: ProductRecord }>('PRODUCT_LOADED');
export const FAVOURITE_CHANGED = createAction<{ id: number; isFavourite: boolean }>('FAVOURITE_CHANGED');

export function addProductCases(builder: ShopCases): void {
  builder
    .addCase(PRODUCTS_LOADED, (state, { payload: { shopId, productType, products } }) => {
      state.shopProducts = keep(state.shopProducts, products, shopId, productType);
    })
    .addCase(PRODUCT_LOADED, (state, { payload: { product } }) => {
      state.productDetails = keep(state.productDetails, product, product.id);
      // A bootcamp's card says whether it has been paid.
      const categories = state.shopProducts.flatMap(({ value }) => value.categorys);
      for (const card of [...state.latestCourses, ...categories.flatMap(({ products }) => products)]) {
        // The cards are drafts of the state, so assigning to them is enough. The same product may
        // be in several lists, and each of its cards is changed.
        if (card.id === product.id) card.purchased = product.purchased;
      }
    })
    .addCase(FAVOURITE_CHANGED, (state, { payload: { id, isFavourite } }) => {
      const product = find(state.productDetails, id);
      // Only a held detail is marked. Without one there is nothing to change.
      if (product) product.is_favorite = isFavourite;
    });
}
