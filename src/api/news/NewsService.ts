/*
 * Describes the requests for a page of news, for the member or for one shop, starting at `offset`.
 * Both share `newsPageShape`, so they treat missing fields alike.
 */
import { path } from '../encoding';
import { request } from '../request';
import { type NewsPage, newsPageShape } from './records';

export const NewsService = {
  getNews: (offset: number) =>
    request<NewsPage>('GET_NEWS', 'get', path`v3/newsitem`, { params: { offset }, shape: newsPageShape }),

  /** Visitors may see a shop, and so its news. */
  getNewsForShop: (shopId: number | string, offset: number) =>
    request<NewsPage>('GET_NEWS_FOR_SHOP', 'get', path`v7/shop/${shopId}/newsitem`, {
      params: { offset },
      unauthorized: true,
      shape: newsPageShape,
    }),
};
