import type { NewsItem } from '@/api/news/records';
import type { TourRow, TourStore } from '../types';

/** The one that stands at this place of the gym's newest. */
const newsitem =
  (place: number) =>
  async ({ dispatch }: TourStore): Promise<{ newsitem: NewsItem }> => {
    const page = await dispatch((await import('@/store/news/actions')).loadNews());
    const found = page?.newsitems[place];
    if (!found) throw new Error(`The sandbox has no news item ${place}.`);
    return { newsitem: found };
  };

export const gym: TourRow[] = [
  { name: 'news-item', edition: 'marvo', route: 'news', params: newsitem(1), in: 'social', shows: 'Social group' },
  { name: 'news-unknown-kind', edition: 'sorvik', route: 'news', params: newsitem(4), shows: 'Thursday tempo' },
];
