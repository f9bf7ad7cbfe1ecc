/*
 * Turns product records into the short texts, picture addresses and course status that the store
 * shows. The functions don't call for data themselves: missing fields lead to an empty text, a
 * fallback or an absent key.
 */
import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { BillingInfo, ProductRecord } from '@/api/shop/records';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { dateText, rangeText, spacedDash } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { formatDuration } from '@/i18n/times';
import { moneyText } from '@/i18n/unitTexts';
import { capitalize, joinTexts } from '@/lib/text';
import { device } from '@/platform/device';

// Adds `from` to dayjs objects, which `timeToStart` needs for its countdown.
dayjs.extend(relativeTime);

const GIB = 1024 ** 3;
/** Days, of which the last counts in full. */
const SOON_DAYS = 7;

/** The image host scales pictures. A device with little memory gets small ones. */
export function pictureUrl(address: string | undefined): string | undefined {
  // Unknown memory counts as 4 GiB and so gets 600; exactly 2 GiB still gets 300.
  const width = (device.totalMemory ?? 4 * GIB) <= 2 * GIB ? 300 : 600;
  return address && `${address}?width=${width}`;
}

/** A card shows the first lines of a Markdown text without its marks. */
export const plainText = (markdown = ''): string =>
  markdown
    .replace(/!?\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/^\s*(#+|>|[-+*]|\d+\.)\s+|[*`]+|\b_+|_+\b/gm, '')
    .replace(/\s+/g, ' ')
    .trim();

/** "45 min", or "8 Weeks · 24 Workouts · 1 Task". */
export function infoLine(product: Partial<ProductRecord>): string {
  const { product_type, workout, length_in_weeks, workout_count, task_count } = product;
  if (product_type === 'workout' && workout?.seconds) return formatDuration(workout.seconds);
  // Missing, zero and negative counts become empty, so 1 week, 0 workouts and 3 tasks read "1 Week
  // · 3 Tasks".
  const counted = (count: number | undefined, unit: 'weeks' | 'workouts' | 'tasks') =>
    count && count > 0 ? `${count} ${strings(`shop.program_info_${unit}`, { count })}` : '';
  return joinTexts(
    [counted(length_in_weeks, 'weeks'), counted(workout_count, 'workouts'), counted(task_count, 'tasks')],
    ' · ',
  );
}

export const costText = (billing?: BillingInfo): string => moneyText(billing?.cost, billing?.currency);

/** Empty where an edition doesn't mention that a product is included. */
export function priceText({ purchased, billing_info: billing }: Pick<ProductRecord, 'purchased' | 'billing_info'>) {
  // The order matters: a free product that has been purchased reads as purchased.
  if (purchased) return strings('shop.purchased_product');
  if (billing?.type === 'free') return isWL(FENDRA) ? '' : strings('shop.product_free');
  const isSubscribed = billing?.type === 'subscription';
  // A cost wins over the wording, so a subscription with a price shows the price.
  return costText(billing) || strings(isSubscribed ? 'shop.subscription.subscription' : 'shop.coming_soon');
}

/** "3 May - 14 Jun", or "3 May -" without an end. */
export function courseDates({ start_date, end_date }: Pick<ProductRecord, 'start_date' | 'end_date'>): string {
  const start = dateText(start_date, 'D MMM');
  const end = dateText(end_date, 'DD MMM');
  // Without a start the result is empty, even if an end is known.
  return start && (end ? rangeText(start, end) : `${start}${spacedDash().trimEnd()}`);
}

interface TimeToStart {
  /** "3 days", until the course has started. */
  countdown?: string;
  /**
   * Set together with `countdown`, and absent once the course has started.
   */
  isSoon?: boolean;
  status?: 'ongoing' | 'ended';
}

export function timeToStart(startDate: string, endDate: string | undefined, time: number): TimeToStart {
  // dayjs reads undefined as the current time but null as invalid, so `|| null` keeps a missing
  // end from counting as now.
  const [now, start, end] = [dayjs(time), dayjs(startDate), dayjs(endDate || null)];
  // Takes a full day past the end, so a course that ends on 10 March, given without a time, is
  // over from midnight on the 11th.
  const isOver = end.isValid() && now.diff(end, 'day') > 0;
  if (!start.isValid()) return isOver ? { status: 'ended' } : {};
  const hasStarted = now.diff(start, 'second') > 0;
  // Being over wins over having started, and an end in the past can stand beside a countdown.
  return {
    ...(!hasStarted && { countdown: capitalize(start.from(now, true)), isSoon: start.diff(now, 'day') <= SOON_DAYS }),
    status: isOver ? 'ended' : hasStarted ? 'ongoing' : undefined,
  };
}
