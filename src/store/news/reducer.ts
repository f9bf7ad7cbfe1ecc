/*
 * Holds the news of the member's gym and of shops, page by page. Both load actions go through
 * `extended`, which joins the arriving page to what is held, and differ only in where the result
 * is stored. A reset returns everything to the initial state.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { NewsPage } from '@/api/news/records';
import { find, keep, type Latest } from '../latest';
import { withNewStart, withPage } from '../paging';
import { isReset } from '../resets';

const initialState = {
  /** Of the member's gym. */
  news: null as NewsPage | null,
  newsForShop: [] as Latest<NewsPage>,
};

export type NewsState = typeof initialState;

interface Loaded {
  offset: number;
  news: NewsPage;
  /** Of a first page: the further ones stay. */
  keepsRest?: boolean;
}

export const NEWS_LOADED = createAction<Loaded>('NEWS_LOADED');
export const NEWS_FOR_SHOP_LOADED = createAction<Loaded & { shopId: number | string }>('NEWS_FOR_SHOP_LOADED');

/** What is held after a page has arrived. */
function extended(held: NewsPage | null | undefined, { offset, news, keepsRest }: Loaded): NewsPage | undefined {
  // Nothing held counts as an empty list with no further page, so a first load needs no case of
  // its own.
  const { newsitems = [], next_offset = null } = held ?? {};
  const { items, due } = keepsRest
    ? withNewStart(newsitems, next_offset, news.newsitems, news.next_offset)
    : { items: withPage(newsitems, next_offset, offset, news.newsitems), due: news.next_offset };
  // Without `items` the result is undefined and both cases keep what they hold. Otherwise the
  // count and other fields come from the newest answer, while the items and next offset are the
  // joined ones.
  return items && { ...news, newsitems: items, next_offset: due };
}

export const newsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(NEWS_LOADED, (state, { payload }) => {
      state.news = extended(state.news, payload) ?? state.news;
    })
    .addCase(NEWS_FOR_SHOP_LOADED, (state, { payload }) => {
      const news = extended(find(state.newsForShop, payload.shopId), payload);
      if (news) state.newsForShop = keep(state.newsForShop, news, payload.shopId);
    })
    .addMatcher(isReset, () => initialState),
);
