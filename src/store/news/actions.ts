/*
 * Loads a page of news, for the gym or for one shop, and passes it on with the offset it was asked
 * for, which the reducer needs to place it.
 */
import { NewsService } from '@/api/news/NewsService';
import { load } from '../work';
import { NEWS_FOR_SHOP_LOADED, NEWS_LOADED } from './reducer';

/** `keepsRest` renews the first page, and leaves the further ones. */
export const loadNews = (offset = 0, keepsRest = false) =>
  load({ request: NewsService.getNews(offset), loaded: (news) => NEWS_LOADED({ offset, news, keepsRest }) });

export const loadNewsForShop = (shopId: number | string, offset = 0, keepsRest = false) =>
  load({
    request: NewsService.getNewsForShop(shopId, offset),
    loaded: (news) => NEWS_FOR_SHOP_LOADED({ shopId, offset, news, keepsRest }),
  });
