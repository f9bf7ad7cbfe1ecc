import type { NewsPage } from '@/api/news/records';
import type { NewsState } from './reducer';

/** Enough to read without a connection. With one, the list loads anew when it is opened. */
const MOST_SAVED = 20;

const shortPage = (page: NewsPage): NewsPage =>
  page.newsitems.length > MOST_SAVED
    ? { ...page, newsitems: page.newsitems.slice(0, MOST_SAVED), next_offset: null }
    : page;

/** As it is written to the device. */
export const savedNews = ({ news, newsForShop }: NewsState): NewsState => ({
  news: news && shortPage(news),
  newsForShop: newsForShop.map(({ key, value }) => ({ key, value: shortPage(value) })),
});
