/*
 * Declares the news and article screens; news can open a challenge, a group or a product.
 */
import { area } from './area';

export const news = area({
  screens: {
    // Several home screens in the gym area list the route news, so renaming it breaks their lists.
    NewsScene: () => import('@/features/news/screens/NewsScene').then((m) => m.NewsScene),
    ArticlesScene: () => import('@/features/news/screens/ArticlesScene').then((m) => m.ArticlesScene),
  },
  routes: {
    news: 'NewsScene',
    qn_articles: 'ArticlesScene',
  },
  leadsTo: {
    NewsScene: ['challengeDetails', 'group', 'product'],
  },
});
