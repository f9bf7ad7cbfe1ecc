import type { NewsItem } from '@/api/news/records';
import { dateText } from '@/i18n/dates';
import { joinTexts } from '@/lib/text';

/** When the item came out: "12 May 2026, 08:30". */
export const publishedText = ({ publish_date, publish_time }: NewsItem): string =>
  joinTexts([dateText(publish_date, 'D MMMM YYYY'), publish_time?.slice(0, 5)]);
