/*
 * Types an article, which needs its item, and `qn_articles`, which can open at a nested screen.
 */
import type { NewsItem } from '@/api/news/records';
import { type Nested, route } from '../route';

export const newsRoutes = {
  news: route<{ newsitem: NewsItem }>(),
  qn_articles: route<Nested | undefined>(),
};
