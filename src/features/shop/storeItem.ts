/*
 * Turns a product, in either of the shapes that the service sends, into the short texts and the
 * picture that the shop shows for it. The functions keep no state and do not call each other; a
 * missing value mostly becomes an empty string, so that a caller can leave the text out. The time
 * is passed in and not read from the clock.
 */
import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { ProductRecord } from '@/api/shop/records';
import type { StorefrontItem } from '@/api/shop/storefrontRecords';
import { displayName } from '@/features/common/displayName';
import { findString, strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { roundTo } from '@/lib/numbers';
import { pictureUrl } from './productFacts';

// `from` in `startOf` exists only once this plugin is in place, so it is added as the module
// loads.
dayjs.extend(relativeTime);

/** The storefront and the lists spell some fields of a product in two ways. */
export type StoreItem = ProductRecord | StorefrontItem;

export const kindOf = (item: StoreItem): string => ('type' in item ? item.type : item.product_type);

/**
 * With `||` an empty `image` also falls through to the header picture, which `??` would not do.
 */
export const pictureOf = (item: StoreItem): string | undefined =>
  item.image || ('header_image' in item ? pictureUrl(item.header_image) : undefined);

export const shopOf = (item: StoreItem): string => ('channel' in item && item.channel) || (item.shop?.name ?? '');

/**
 * A word is looked up by its key; a number is a position in the list of level words, with 0 for a
 * product that names no level. A word or position without a text gives an empty string.
 */
export function levelOf({ level = 0 }: StoreItem): string {
  if (typeof level === 'string') return findString(`shop.program_level.${level}`) ?? '';
  return strings('shop.product_level_values')[level] ?? '';
}

export const equipmentOf = ({ prerequisites }: StoreItem): string =>
  strings(prerequisites.length > 0 ? 'shop.equipment' : 'shop.no_equipment_needed');

export const weeksOf = ({ length_in_weeks: count }: StoreItem): string =>
  count ? `${count} ${strings('shop.program_info_weeks', { count })}` : '';

/** "16.7 min". */
export const minutesOf = ({ workout }: StoreItem): string =>
  workout?.seconds ? amountText(roundTo(workout.seconds / 60, 1), strings('minutes_short')) : '';

export const coachOf = ({ coach }: StoreItem): string => (coach ? displayName(coach.user) : '');

/** "Starts in 5 days", of which only whole ones count, and on the last day the hours. Nothing once it has started. */
export function startOf({ start_date }: StoreItem, time: number): string {
  // Day.js takes undefined for the present moment but null for an invalid date, and an invalid
  // date is never after now. So a product without a start ends at the next line.
  const [now, start] = [dayjs(time), dayjs(start_date || null)];
  if (!start.isAfter(now)) return '';
  const days = start.diff(now, 'day');
  // `from` rounds, whereas `diff` cuts off. On 11 March at ten, a start on the 16th is 4 days and
  // 14 hours away: `from` alone would say 5 days, so it is given now plus 4 whole days instead.
  return `${strings('discover.starts')} ${(days > 0 ? now.add(days, 'day') : start).from(now)}`;
}
