import { NewsService } from '@/api/news/NewsService';
import { load } from '../work';
import { NEWS_FOR_SHOP_LOADED, NEWS_LOADED } from './reducer';

export const loadNews = (offset = 0) =>
  load({ request: NewsService.getNews(offset), loaded: (news) => NEWS_LOADED({ offset, news }) });

export const loadNewsForShop = (shopId: number | string, offset = 0) =>
  load({
    request: NewsService.getNewsForShop(shopId, offset),
    loaded: (news) => NEWS_FOR_SHOP_LOADED({ shopId, offset, news }),
  });
