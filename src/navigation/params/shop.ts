/*
 * Types the store's start pages, searches, categories, products and receipts. Some screens are
 * handed whole records, as `aboutShop` and `coach` are, while others, such as `product`, get only
 * an id.
 */
import type { ProductCategory, ShopKind, ShopRecord, StoreCoach } from '@/api/shop/records';
import type { Filter } from '@/features/shop/filters/sections';
import type { Day } from '@/lib/days';
import { type Id, type Nested, route } from '../route';

/**
 * `shop` joins `Nested` with a shop's own fields because one name serves two screens. All of them
 * are optional, so the compiler does not ask for an `id` when a shop's page is meant.
 */
export const shopRoutes = {
  storeStart: route(),
  wl_store_start: route<{ startCategory?: ShopKind } | undefined>(),
  store_start: route(),
  marvostorestart: route(),
  fendrastorestart: route(),
  shops: route(),
  userShops: route(),
  searchProducts: route(),
  ptOnline: route(),
  favorites: route(),
  favourites: route(),
  receipts: route(),
  /** The store tab, and a shop's page. */
  shop: route<(Nested & { id?: Id; showMenu?: boolean }) | undefined>(),
  featured: route<{ hideBack?: boolean } | undefined>(),
  search: route<{ channelId?: Id } | undefined>(),
  aboutShop: route<{ shop: ShopRecord }>(),
  category: route<{
    /**
     * May be a number or text: 12 and '12' both pass, yet `===` tells them apart.
     */
    id: Id;
    product_type: ShopKind;
    shopId: Id;
    category: ProductCategory;
    /** Leave out some of its products. */
    filters?: readonly Filter[];
  }>(),
  coach: route<{ coach: StoreCoach }>(),
  product: route<{ id: Id }>(),
  productList: route<{ title: string; type: string }>(),
  productType: route<{ id: Id; title: string; type: string }>(),
  ptOnlineProduct: route<{ id: Id }>(),
  sendReceipts: route<{ fromDate: Day; toDate: Day }>(),
};
