/*
 * Lists the rows for discovery, product, brand store, favourites, category, coach and online
 * training screens. Simple rows carry fixed params, or come from small helpers that fill in the
 * parts they share. Screens that need loaded data get an async function as params: it dispatches a
 * load through the store it receives, throws if nothing usable came back, and returns the params
 * built from the reply. The demo products and the shop id are kept in constants, so loaders and
 * rows agree on them.
 */
import type { TourRow, TourStore } from '../types';
import { addChannels } from './shop';

/** Products by what they show: the demo member has the first one. */
const products = { burn: 751, classAtHome: 2005, plan: 2006, bootcamp: 2007, online: 2008, text: 2018 };
/**
 * The shop that both the coach and the category loader ask for. The category loader also returns
 * it as `shopId`, so the params name the same shop the category was loaded from.
 */
const HOUSE = 108;

/**
 * Builds a product row, with 'pelno' as the edition unless a fourth argument is given. For
 * example, product('product-class', 2005, 'Plan workout') gives route 'product', params { id: 2005
 * } and edition 'pelno'.
 */
const product = (name: string, id: number, shows: string, edition: TourRow['edition'] = 'pelno'): TourRow => ({
  name,
  edition,
  route: 'product',
  params: { id },
  shows,
});

/**
 * Throws on an empty result, so the row stops here with the shop id in the message instead of
 * opening its screen with no shop.
 */
const loadShop = async ({ dispatch }: TourStore, id: number) => {
  const shop = await dispatch((await import('@/store/shop/channels/actions')).loadShop(id));
  if (!shop) throw new Error(`Shop ${id} could not be loaded.`);
  return shop;
};

/**
 * A missing reply and an empty coach list both leave `coach` undefined and end in the same error.
 */
async function firstCoach({ dispatch }: TourStore) {
  const reply = await dispatch((await import('@/store/shop/products/actions')).loadShopCoaches(HOUSE));
  const coach = reply?.coaches[0];
  if (!coach) throw new Error('The coaches could not be loaded.');
  // The description is blanked in a copy, which leaves the loaded coach as it was. The text that
  // the coach row looks for therefore cannot come from the description passed here.
  return { coach: { ...coach, description: '' } };
}

/**
 * Returns the first category whole and its id beside it, together with the shop and product type
 * used in the request. All four must describe the same load, so change them together.
 */
async function firstCategory({ dispatch }: TourStore) {
  const list = await dispatch((await import('@/store/shop/products/actions')).loadProducts(HOUSE, 'workout'));
  const category = list?.categorys[0];
  if (!category) throw new Error('The products could not be loaded.');
  return { shopId: HOUSE, product_type: 'workout', id: category.id, category };
}

/**
 * Opens the same category as `firstCategory`, with two filters already chosen.
 */
async function filteredCategory(store: TourStore) {
  const { getFilterOptions } = await import('@/features/shop/filters/sections');
  // The options come grouped in sections, so they are flattened into one list before two of them
  // are picked by key. The picked filters keep the order of the options, not that of the keys
  // below, and a key that is not offered is left out without an error.
  const filters = getFilterOptions(['where'], []).flatMap((section) => section.filters);
  return {
    ...(await firstCategory(store)),
    filters: filters.filter(({ key }) => ['tag 402', 'tag 400'].includes(key)),
  };
}

/**
 * Works through its effects and resolves to undefined, so the favourites screen gets no params.
 * The row for the empty list opens the same route without this step.
 */
async function markFavourites({ dispatch }: TourStore) {
  const { setFavourite } = await import('@/store/shop/products/favourites');
  // Awaiting inside the loop sends the changes one after another: 751, 2005, 2006, 2007, 2008,
  // 2018.
  for (const id of Object.values(products)) await dispatch(setFavourite(id, true));
  // Each change asks for the list anew. The screen is to ask by itself, and not to join the last of them.
  const { initApollo } = await import('@/api/graphql/apollo');
  const { LIST_FAVOURITES: query } = await import('@/api/shop/favourites');
  const context = { clientName: 'pelno' };
  // With 'network-only' Apollo does not answer from its cache, but it still stores the reply
  // there. Awaiting it means this request has finished before the function returns.
  await initApollo().query({ query, variables: { type: 'product' }, context, fetchPolicy: 'network-only' });
  return undefined;
}

/**
 * For brand stores that show 'Featured'. Rows with another text or with params are written out in
 * the table.
 */
const front = (name: string, edition: TourRow['edition'], route: 'wl_store_start' | 'store_start'): TourRow => ({
  name,
  edition,
  route,
  shows: 'Featured',
});

export const store: TourRow[] = [
  {
    name: 'discover',
    edition: 'pelno',
    route: 'socialStart',
    in: 'discover',
    params: addChannels,
    shows: 'Spotlight',
  },
  {
    name: 'discover-new',
    edition: 'pelno',
    route: 'socialStart',
    in: 'discover',
    params: {},
    who: 'new',
    shows: 'Spotlight',
  },
  {
    name: 'discover-browse',
    edition: 'kelstad',
    route: 'socialStart',
    in: 'discover',
    params: { screen: 'browseTraining' },
    shows: 'Workouts',
  },
  {
    name: 'product-list',
    edition: 'pelno',
    route: 'productList',
    params: { type: 'workout', title: 'Workouts' },
    shows: 'See all',
  },
  {
    name: 'product-type',
    edition: 'pelno',
    route: 'productType',
    params: { id: 3, type: 'workout', title: 'Workouts' },
    shows: 'Nobody is born',
  },
  { name: 'search-products', edition: 'pelno', route: 'searchProducts', shows: 'Cancel' },
  { name: 'user-shops', edition: 'pelno', route: 'userShops', who: 'new', shows: 'Channels' },
  front('brand-store', 'zenvik', 'wl_store_start'),
  front('brand-store-vollaro', 'vollaro', 'wl_store_start'),
  { name: 'brand-store-kovanta', edition: 'kovanta', route: 'wl_store_start', shows: 'Included' },
  { name: 'brand-store-quillon', edition: 'quillon', route: 'store_start', shows: 'Included' },
  {
    name: 'brand-store-ostavo',
    edition: 'ostavo',
    route: 'wl_store_start',
    params: { startCategory: 'knowledge' },
    shows: 'Knowledge',
  },
  { name: 'brand-store-marvo', edition: 'marvo', route: 'marvostorestart', shows: 'The gym' },
  { name: 'brand-store-fendra', edition: 'fendra', route: 'fendrastorestart', shows: 'Fendra Online' },
  product('product', products.plan, '495 SEK'),
  product('product-class', products.classAtHome, 'Plan workout'),
  product('product-bootcamp', products.bootcamp, 'Share tips and cheer', 'kovanta'),
  product('product-text', products.text, 'How to fail a squat', 'marvo'),
  product('product-owned', products.burn, 'Go to workout', 'fendra'),
  product('product-quillon', products.bootcamp, 'Coach', 'quillon'),
  { name: 'favourites', edition: 'pelno', route: 'favourites', params: markFavourites, shows: 'Twenty-minute burn' },
  { name: 'favourites-empty', edition: 'pelno', route: 'favourites', shows: 'Here you will find the products' },
  {
    name: 'about-channel',
    edition: 'kovanta',
    route: 'aboutShop',
    // Wraps the loaded shop in `shop`, because the loader returns the bare shop and the params
    // need it under that key.
    params: async (store) => ({ shop: await loadShop(store, 1) }),
    shows: 'About Harbour Studio',
  },
  { name: 'category', edition: 'pelno', route: 'category', params: firstCategory, shows: 'Heavy singles' },
  {
    name: 'category-filtered',
    edition: 'fendra',
    route: 'category',
    params: filteredCategory,
    shows: 'The gym, Home',
  },
  { name: 'coach', edition: 'pelno', route: 'coach', params: firstCoach, shows: 'I have coached beginners' },
  {
    name: 'online-training',
    edition: 'pelno',
    route: 'ptOnlineProduct',
    params: { id: products.online },
    shows: 'Choose your plan',
  },
  { name: 'online-training-fendra', edition: 'fendra', route: 'ptOnline', shows: 'Registration of interest' },
];
