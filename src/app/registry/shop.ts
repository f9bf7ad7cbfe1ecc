/*
 * Declares the store fronts, shops, products, coaches, favourites, search and receipts. Route
 * lists that several screens need are kept in constants above the tables and spread into leadsTo,
 * so one edit changes each screen that uses them. Three brand store fronts share one loader and
 * one route list but keep their own names and routes. Some screens answer to two routes, such as
 * FavouritesScene.
 */
import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

/**
 * Routes that both the general store and the brand stores open. Both spellings, favorites and
 * favourites, are listed because each is a route of its own to the same screen. Without as const
 * the entries would widen to string and no longer count as route names.
 */
const shopPage = [
  'aboutShop',
  'category',
  'product',
  'ptOnlineProduct',
  'favorites',
  'favourites',
  'ptOnline',
] as const;

/**
 * Used whole by FeaturedScene, so featured can open another featured page on top of itself.
 * StoreFront joins it to shopPage, giving 7 + 5 = 12 entries in which product occurs twice.
 */
const featured = ['featured', 'search', 'shops', 'shop', 'product'] as const;

/**
 * The seven shopPage routes plus search, eight in all. The routes featured, shops and shop are
 * left out, so a brand store doesn't lead to other shops.
 */
const brandStore = [...shopPage, 'search'] as const;

/**
 * One loader under three screen names: WLStoreFront, MarvoStoreFront and FendraStoreFront resolve
 * to the same component. WLStoreFront in turn has two routes, wl_store_start and store_start.
 */
const brandStoreFront = () => import('@/features/shop/screens/BrandStoreFront').then((m) => m.BrandStoreFront);

export const shop = area({
  screens: {
    StoreFront: () => import('@/features/shop/screens/StoreFront').then((m) => m.StoreFront),
    WLStoreFront: brandStoreFront,
    MarvoStoreFront: brandStoreFront,
    FendraStoreFront: brandStoreFront,
    DiscoverScene: notBuilt('DiscoverScene'),
    FeaturedScene: () => import('@/features/shop/screens/FeaturedScene').then((m) => m.FeaturedScene),
    // The key Shops stands for the export ShopsScene, and it leads to a single shop.
    Shops: () => import('@/features/shop/screens/ShopsScene').then((m) => m.ShopsScene),
    // Adds featured to the shopPage routes but not search, which sets it apart from the brand
    // stores.
    ShopScene: () => import('@/features/shop/screens/ShopScene').then((m) => m.ShopScene),
    UserShopsScene: notBuilt('UserShopsScene'),
    // Shown by aboutShop, although the screen name speaks of a channel. It leads to coach and
    // product.
    AboutChannelScene: () => import('@/features/shop/screens/AboutChannelScene').then((m) => m.AboutChannelScene),
    CategoryListScene: () => import('@/features/shop/screens/CategoryListScene').then((m) => m.CategoryListScene),
    // Listed by many screens, here and in diary, letters and news, so the route product is costly
    // to rename. From here a user can go on to a coach, a workout, a notation or a web page.
    ProductScene: () => import('@/features/shop/screens/ProductScene').then((m) => m.ProductScene),
    ProductListScene: notBuilt('ProductListScene'),
    ProductTypeScene: notBuilt('ProductTypeScene'),
    PTOnlineScene: () => import('@/features/shop/screens/PTOnlineScene').then((m) => m.PTOnlineScene),
    // The route is ptOnlineProduct, while ptOnline shows PTOnlineScene. It opens survey.
    PTOnlineDetails: () => import('@/features/shop/screens/PTOnlineDetails').then((m) => m.PTOnlineDetails),
    CoachScene: () => import('@/features/shop/screens/CoachScene').then((m) => m.CoachScene),
    // Two routes show this screen, one for each spelling. Keep both while either is still listed.
    FavouritesScene: () => import('@/features/shop/screens/FavouritesScene').then((m) => m.FavouritesScene),
    SearchScene: () => import('@/features/shop/screens/SearchScene').then((m) => m.SearchScene),
    SearchProductsScene: notBuilt('SearchProductsScene'),
    // Leads to sendReceipts, and no other screen here lists that route.
    ReceiptsScene: () => import('@/features/shop/screens/ReceiptsScene').then((m) => m.ReceiptsScene),
    SendReceiptsScene: () => import('@/features/shop/screens/SendReceiptsScene').then((m) => m.SendReceiptsScene),
  },
  routes: {
    storeStart: 'StoreFront',
    wl_store_start: 'WLStoreFront',
    store_start: 'WLStoreFront',
    marvostorestart: 'MarvoStoreFront',
    fendrastorestart: 'FendraStoreFront',
    featured: 'FeaturedScene',
    shops: 'Shops',
    shop: 'ShopScene',
    userShops: 'UserShopsScene',
    aboutShop: 'AboutChannelScene',
    category: 'CategoryListScene',
    product: 'ProductScene',
    productList: 'ProductListScene',
    productType: 'ProductTypeScene',
    ptOnline: 'PTOnlineScene',
    ptOnlineProduct: 'PTOnlineDetails',
    coach: 'CoachScene',
    favorites: 'FavouritesScene',
    favourites: 'FavouritesScene',
    search: 'SearchScene',
    searchProducts: 'SearchProductsScene',
    receipts: 'ReceiptsScene',
    sendReceipts: 'SendReceiptsScene',
  },
  leadsTo: {
    StoreFront: [...shopPage, ...featured],
    ShopScene: [...shopPage, 'featured'],
    FeaturedScene: featured,
    Shops: ['shop'],
    SearchScene: ['shop', 'product', 'coach'],
    AboutChannelScene: ['coach', 'product'],
    CategoryListScene: ['product'],
    FavouritesScene: ['product'],
    PTOnlineScene: ['genericWebViewScene'],
    PTOnlineDetails: ['survey'],
    WLStoreFront: brandStore,
    MarvoStoreFront: brandStore,
    FendraStoreFront: brandStore,
    ProductScene: ['coach', 'workout', 'notation', 'genericWebViewScene'],
    ReceiptsScene: ['sendReceipts'],
  },
});
