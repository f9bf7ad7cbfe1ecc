import type { TourRow, TourStore } from '../types';

const cards = async (store: TourStore) => (await import('../pages/ShopCardsPage')).shopCardsPage(store);

export const shop: TourRow[] = [
  { name: 'shop-cards', edition: 'pelno', component: cards, shows: 'The gym' },
  { name: 'shop-cards-fendra', edition: 'fendra', component: cards, shows: 'The gym' },
];
