/*
 * Builds the requests for browsing shops, products, coaches and storefront pages, and for the
 * member's own shops and free products. Nothing is sent here: a caller hands the descriptor to
 * `callApi`, and its shape settles what may be relied on in the reply. Those made with `request`
 * have their `result` read, while those made with `command` have worked when they are not refused.
 * A success of a call marked `unauthorized` says nothing about the session, since `isAccepted`
 * passes it over.
 */
import type { Day } from '@/lib/days';
import { path } from '../encoding';
import { command, request } from '../request';
import { listOf, maybe } from '../shape';
import {
  type FoundInShop,
  foundInShopShape,
  type Page,
  type ProductRecord,
  productPageShape,
  productShape,
  type ShopKind,
  type ShopProductList,
  type ShopRecord,
  type ShopSearchResult,
  type StoreCoach,
  searchResultShape,
  shopProductsShape,
  shopShape,
  storeCoachShape,
} from './records';
import {
  type StorefrontCategory,
  type StorefrontSection,
  storefrontCategoryShape,
  storefrontSectionShape,
} from './storefrontRecords';

export type StorefrontPage = 'startpage' | 'course' | 'ptonline' | 'workout' | 'program';

/** The shops that a chain has to itself. */
export type ChainShop = 'fendra' | 'marvo' | 'ostavo';

export type ProductOrder = 'newest' | 'relevance';

/** What the search over the whole catalogue asks for. */
export interface ProductSearch {
  searchstring?: string;
  tags?: readonly number[];
  levels?: readonly string[];
  equipment?: boolean;
  /** In seconds. */
  min_duration?: number;
  max_duration?: number;
}

interface ProductsWanted {
  shopId?: number | string;
  type: ShopKind;
  categoryId?: number;
  order?: ProductOrder;
  offset: number;
}

type Id = number | string;

// What visitors may see is asked for without a sign-in.
const unauthorized = true;

/**
 * The list must be there, if only as null, so a reply without `shops` does not fit. Within the
 * list, a shop is dropped when it has no usable id; its other members may be lacking.
 */
const shops = { shops: listOf(shopShape) };
/**
 * Shared by both calls for suggestions. A reply without any reads as an empty list, and entries
 * that are not text are dropped.
 */
const suggestions = { unauthorized, shape: { suggestions: maybe(listOf('text'), []) } };

export const ShopService = {
  getStoreFront: () =>
    request<{ shops: ShopRecord[] }>('GET_STOREFRONT', 'get', path`v7/storefront`, { unauthorized, shape: shops }),

  // `shop_count` is not named in the shape, so it is handed on unchecked.
  getShops: (offset: number) =>
    request<{ shops: ShopRecord[]; shop_count: number }>('GET_SHOPS', 'get', path`v7/shop`, {
      params: { offset },
      unauthorized,
      shape: shops,
    }),

  // Unlike in the two calls above, a reply without `shops` fits here and gives an empty list.
  getUserShops: () =>
    request<{ shops: ShopRecord[] }>('GET_USER_SHOPS', 'get', path`v7/user/me/shop`, {
      shape: { shops: maybe(listOf(shopShape), []) },
    }),

  // Has the same type as `getShop`, so the type of a result does not tell which was asked. This
  // one asks for no products, and `featured_products` reads as an empty list when it is lacking.
  getChainShop: (chain: ChainShop) =>
    request<ShopRecord>('GET_SHOP', 'get', path`v7/shop/${chain}`, {
      params: { include_products: false },
      unauthorized,
      shape: shopShape,
    }),

  getShop: (id: Id) =>
    request<ShopRecord>('GET_SHOP', 'get', path`v7/shop/${id}`, {
      params: { include_products: true },
      unauthorized,
      shape: shopShape,
    }),

  // The shop travels in the query string here, but in the path when it is removed.
  addShop: (shop_id: Id) => command('ADD_SHOP', 'post', path`v7/user/me/shop`, { params: { shop_id } }),

  removeShop: (id: Id) => command('REMOVE_SHOP', 'delete', path`v7/user/me/shop/${id}`),

  // A category without a usable id is left out together with its products, whereas a bad product
  // costs its own row and leaves the category standing.
  getShopProducts: (shopId: Id, type: ShopKind) =>
    request<ShopProductList>('GET_PRODUCTS', 'get', path`v7/shop/${shopId}/coachproduct/${type}`, {
      unauthorized,
      shape: shopProductsShape,
    }),

  // A single category travels as a list: 12 becomes `[12]`. The test is against undefined, so a
  // category 0 would still be sent as `[0]` and not be taken for none.
  getShopProductsByCategories: ({ shopId, type, categoryId, order, offset }: ProductsWanted) =>
    request<Page<ProductRecord>>('GET_PRODUCTS_BY_CATEGORIES_AND_OFFSET', 'get', path`v7/coachproduct`, {
      params: { offset, type, shop_id: shopId, order, categorys: categoryId === undefined ? null : [categoryId] },
      unauthorized,
      shape: productPageShape,
    }),

  // A list drops a product without an id, but here there is no row to drop, so the whole result
  // does not fit.
  getProduct: (id: number) =>
    request<{ product: ProductRecord }>('GET_PRODUCT', 'get', path`v7/coachproduct/${id}`, {
      unauthorized,
      shape: { product: productShape },
    }),

  /** The service hands out free products under one platform's name, whichever phone asks. */
  deliverFreeProduct: (id: number, start_date: Day) =>
    command('PURCHASE_FREE_PRODUCT', 'post', path`v7/product/${id}/purchase`, {
      params: { platform: 'ios', start_date },
    }),

  searchShop: (shopId: Id, searchstring: string) =>
    request<FoundInShop>('SEARCH_SHOP', 'get', path`v7/shop/${shopId}/search`, {
      params: { searchstring },
      unauthorized,
      shape: foundInShopShape,
    }),

  // Each list of the result may be lacking and then reads as empty, so screens can go through them
  // without a check.
  searchStorefront: (searchstring: string) =>
    request<ShopSearchResult>('SEARCH_STOREFRONT', 'get', path`v7/storefront/search`, {
      params: { searchstring },
      unauthorized,
      shape: searchResultShape,
    }),

  // Shares its type with the storefront's suggestions below; the path is what differs.
  getChannelSearchSuggestions: (shopId: Id) =>
    request<{ suggestions: string[] }>(
      'GET_SHOP_SEARCH_SUGGESTIONS',
      'get',
      path`v7/shop/${shopId}/search/suggestions`,
      suggestions,
    ),

  getStorefrontSearchSuggestions: () =>
    request<{ suggestions: string[] }>(
      'GET_SHOP_SEARCH_SUGGESTIONS',
      'get',
      path`v7/storefront/search/suggestions`,
      suggestions,
    ),

  // From here down the calls leave out `unauthorized`, so their success counts as a sign that the
  // member is still signed in.
  getCoach: (id: number) => request<StoreCoach>('GET_COACH', 'get', path`v7/coach/${id}`, { shape: storeCoachShape }),

  getChannelCoaches: (shop_id: Id) =>
    request<{ coaches: StoreCoach[] }>('GET_SHOP_COACHES', 'get', path`v7/coach`, {
      params: { shop_id },
      shape: { coaches: listOf(storeCoachShape) },
    }),

  getStorefrontSection: (page: StorefrontPage) =>
    request<StorefrontSection[]>('GET_STOREFRONT_SECTION', 'get', path`v7/storefront/section/${page}`, {
      shape: listOf(storefrontSectionShape),
    }),

  getStorefrontCategoriesById: (id: number, offset: number) =>
    request<StorefrontCategory>('GET_STOREFRONT_CATEGORIES_BY_ID', 'get', path`v7/storefront/category/${id}`, {
      params: { offset, sort: 'newest' },
      shape: storefrontCategoryShape,
    }),

  // The members of `search` lie flat among the other parameters, so at least ten minutes is
  // `min_duration: 600`. `ProductSearch` declares neither `offset` nor `order`; a member of either
  // name added there would override the value set before the spread.
  getSubscriptionCoachProductsByType: (type: ShopKind | undefined, offset: number, search: ProductSearch) =>
    request<Page<ProductRecord>>('GET_COACH_PRODUCTS_BY_TYPE', 'get', path`v7/storefront/ayce/products`, {
      params: { offset, order: 'newest', ...search, type },
      shape: productPageShape,
    }),
};
