/*
 * Fetches the storefront's content for the shop slice. Requests go through `load`, whose `loaded`
 * callback turns the reply into the action that the reducer stores. The three featured loaders
 * come from one factory.
 */
import type { ProductKind } from '@/api/shop/records';
import { type ProductOrder, ShopService, type StorefrontPage } from '@/api/shop/ShopService';
import { load } from '../../work';
import { LATEST_PRODUCTS_LOADED, type LatestList, STOREFRONT_LOADED, STOREFRONT_SECTION_LOADED } from './reducer';

export const loadStoreFront = () =>
  load({ request: ShopService.getStoreFront(), loaded: ({ shops }) => STOREFRONT_LOADED({ shops }) });

export const loadStorefrontSection = (page: StorefrontPage) =>
  load({
    request: ShopService.getStorefrontSection(page),
    loaded: (section) => STOREFRONT_SECTION_LOADED({ page, section }),
  });

/**
 * Kind and target list are fixed once, the order comes with each call. Offset 0 asks from the
 * start, and the reply replaces the list.
 */
const latestLoader = (type: ProductKind, list: LatestList) => (order: ProductOrder) =>
  load({
    request: ShopService.getShopProductsByCategories({ type, order, offset: 0 }),
    loaded: ({ products }) => LATEST_PRODUCTS_LOADED({ list, products }),
  });

export const loadFeaturedCourses = latestLoader('course', 'latestCourses');
export const loadFeaturedPrograms = latestLoader('program', 'latestPrograms');
export const loadFeaturedWorkouts = latestLoader('workout', 'latestWorkouts');
