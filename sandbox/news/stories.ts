/*
 * Turns stories into news records whose id and date follow from their place in the list, so a
 * story that is moved gets new ones.
 */
import type { NewsItem } from '@/api/news/records';
import { type Db, day } from '../core/db';

/** What a story is about, by the name of the thing. */
export type Subject = readonly [type: 'challenge' | 'group' | 'product' | 'subscription' | 'playlist', title: string];

export interface Story {
  title: string;
  text: string;
  pictures: readonly string[];
  /**
   * Publish replaces a missing list with an empty one.
   */
  about?: readonly Subject[];
}

/**
 * Taken in turn by index, so the fifth story is back at 07:30.
 */
const HOURS = ['07:30', '12:15', '16:00', '09:45'] as const;

/** Newest first, a few days apart. */
export const publish = (db: Db, firstId: number, stories: readonly Story[]) =>
  stories.map(({ title, text, pictures, about = [] }, index) => ({
    about,
    id: firstId + index,
    title,
    content: text,
    publish_date: day(db, -1 - index * 4 - (index % 3)),
    publish_time: HOURS[index % HOURS.length],
    images: pictures.map((large_url, picture) => ({ id: (firstId + index) * 10 + picture, large_url })),
  })) satisfies Omit<NewsItem, 'attachments'>[];
