/*
 * Lists the rows for shop cards, stores, channels, receipts and shop search. Most are fixed routes
 * and params; the card rows build their component from the store, and one store row first adds
 * channels through the API.
 */
import type { TourRow, TourStore } from '../types';

/**
 * Unlike a plain page import, this calls the imported function with the store and hands on what it
 * returns as the component.
 */
const cards = async (store: TourStore) => (await import('../pages/ShopCardsPage')).shopCardsPage(store);

/**
 * Adds shop 1 and then shop 4, each call awaited before the next, so a rejected first call means
 * the second is not made. It is exported because the discover row in the other shop table uses it
 * too.
 */
export async function addChannels({ dispatch }: TourStore) {
  const { callApi } = await import('@/api/callApi');
  const { ShopService } = await import('@/api/shop/ShopService');
  for (const id of [1, 4]) await callApi(dispatch, ShopService.addShop(id));
  return undefined;
}

export const shop: TourRow[] = [
  { name: 'shop-cards', edition: 'pelno', component: cards, shows: 'The gym' },
  { name: 'shop-cards-fendra', edition: 'fendra', component: cards, shows: 'The gym' },
  { name: 'store', edition: 'telmark', route: 'storeStart', who: 'new', shows: 'Harbour Studio' },
  { name: 'store-channel', edition: 'torvane', route: 'storeStart', params: addChannels, shows: 'Run Further' },
  { name: 'store-featured', edition: 'pelno', route: 'featured', shows: 'Latest plans' },
  { name: 'store-channels', edition: 'pelno', route: 'shops', shows: 'Spring Reset' },
  { name: 'shop', edition: 'pelno', route: 'shop', params: { id: 108 }, shows: 'Featured' },
  { name: 'shop-fendra', edition: 'fendra', route: 'shop', params: { id: 101 }, shows: 'Featured' },
  { name: 'receipts', edition: 'pelno', route: 'receipts', shows: '249 SEK' },
  { name: 'receipts-marvo', edition: 'marvo', route: 'receipts', shows: '249 SEK' },
  {
    name: 'send-receipts',
    edition: 'pelno',
    route: 'sendReceipts',
    params: { fromDate: '2026-03-01', toDate: '2026-03-31' },
    shows: 'demo@example.com',
  },
  { name: 'shop-search', edition: 'pelno', route: 'search', shows: 'Popular searches' },
];
