import { listOf, maybe, number, type Shape } from '../shape';

/** What a news item points to. The service may name kinds that are newer than the app. */
export interface NewsAttachment {
  type: string;
  id: number;
  title: string;
  image?: string | null;
}

export interface NewsItem {
  id: number;
  title: string;
  /** Plain text, in which web and mail addresses are links. */
  content: string;
  /** "YYYY-MM-DD" and "HH:mm". */
  publish_date: string;
  publish_time?: string;
  images: { id: number; large_url: string }[];
  attachments: NewsAttachment[];
}

export interface NewsPage {
  newsitems: NewsItem[];
  newsitem_count: number;
  next_offset: number | null;
}

const text = maybe('text', '');

const attachmentShape: Shape<NewsAttachment> = { type: 'text', id: 'id', title: text, image: maybe('text') };

const itemShape: Shape<NewsItem> = {
  id: 'id',
  title: text,
  content: text,
  publish_date: text,
  publish_time: maybe('text'),
  images: maybe(listOf({ large_url: 'text' }), []),
  attachments: maybe(listOf(attachmentShape), []),
};

export const newsPageShape: Shape<NewsPage> = {
  newsitems: listOf(itemShape),
  newsitem_count: maybe(number, 0),
  next_offset: maybe(number, null),
};
