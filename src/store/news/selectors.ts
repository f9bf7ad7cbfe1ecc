import type { NewsPage } from '@/api/news/records';
import { find } from '../latest';
import type { RootState } from '../types';

const noNews: NewsPage = { newsitems: [], newsitem_count: 0, next_offset: null };

/** The news of a shop, or of the member's gym, as far as they have been paged through. */
export const selectNews =
  (shopId?: number | string) =>
  ({ news }: RootState): NewsPage =>
    (shopId === undefined ? news.news : find(news.newsForShop, shopId)) ?? noNews;
