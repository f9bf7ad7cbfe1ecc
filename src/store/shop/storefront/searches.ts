import type { Page, ProductRecord, ShopKind, ShopSearchResult } from '@/api/shop/records';
import { type ProductSearch, ShopService } from '@/api/shop/ShopService';
import type { Thunk } from '../../types';
import { load } from '../../work';

type Id = number | string;

// Their screens hold what these find: every search opens empty, and typing in one writes nothing to the device.

/** Searches one shop, or without one the whole storefront. */
export const searchShop =
  (shopId: Id | null | undefined, searchstring: string): Thunk<ShopSearchResult | undefined> =>
  async (dispatch) => {
    if (shopId == null) return dispatch(load({ request: ShopService.searchStorefront(searchstring) }));
    const found = await dispatch(load({ request: ShopService.searchShop(shopId, searchstring) }));
    const ofKind = (kind: string) => found?.products.filter(({ product_type }) => product_type === kind) ?? [];
    return (
      found && {
        programs: ofKind('program'),
        workouts: ofKind('workout'),
        courses: ofKind('course'),
        coaches: found.coaches,
        shops: [],
      }
    );
  };

/** The popular searches of a shop, or of the whole storefront. */
export const getChannelSearchSuggestions = (shopId: Id | null | undefined) =>
  load({
    request:
      shopId == null ? ShopService.getStorefrontSearchSuggestions() : ShopService.getChannelSearchSuggestions(shopId),
  });

/** A page of everything in one row of the storefront. */
export const loadCoachProductsByType = (categoryId: number, offset = 0) =>
  load({ request: ShopService.getStorefrontCategoriesById(categoryId, offset) });

/** A page of the whole catalogue. The service only prefers the wanted equipment, so the rest is left out here. */
export const searchProductsByType =
  (productType: ShopKind | undefined, offset = 0, search: ProductSearch = {}): Thunk<Page<ProductRecord> | undefined> =>
  async (dispatch) => {
    const page = await dispatch(
      load({ request: ShopService.getSubscriptionCoachProductsByType(productType, offset, search) }),
    );
    const { equipment } = search;
    const isWanted = ({ prerequisites }: ProductRecord) =>
      equipment === undefined || prerequisites.length > 0 === equipment;
    return page && { ...page, products: page.products.filter(isWanted) };
  };
