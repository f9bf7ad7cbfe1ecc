/*
 * Lists two tour rows for gamification views, one from a tour page and one straight from the app's
 * feature code, imported when `component` is called.
 */
import type { TourRow } from '../types';

const pages = () => import('../pages/LiveGamificationPages');

export const liveGamification: TourRow[] = [
  {
    name: 'live-prizes',
    edition: 'fendra',
    component: () => pages().then((m) => m.PrizesPage),
    shows: 'You have reached a milestone!',
  },
  {
    name: 'coin-shop',
    edition: 'pelno',
    component: () =>
      import('@/features/gamification/live/components/coinShop/CoinShopView').then((m) => m.CoinShopView),
    shows: 'Summer days',
  },
];
