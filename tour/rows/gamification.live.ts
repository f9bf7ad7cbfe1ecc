/*
 * Lists the rows for the live gamification pages. All but `avatar` load a component on demand, and
 * that one opens by route.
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
    name: 'live-overlay',
    edition: 'pelno',
    component: () => pages().then((m) => m.OverlayPage),
    shows: 'A new level',
  },
  {
    name: 'level-up',
    edition: 'pelno',
    component: () => pages().then((m) => m.LevelUpPage),
    shows: 'Everything that you log ends up here.',
  },
  {
    name: 'coin-shop',
    edition: 'pelno',
    // Takes the view straight from its feature module, where the other component rows use a page
    // from the shared module.
    component: () =>
      import('@/features/gamification/live/components/coinShop/CoinShopView').then((m) => m.CoinShopView),
    shows: 'Summer days',
  },
  { name: 'avatar', edition: 'pelno', route: 'avatarScene', shows: 'Accessories' },
];
