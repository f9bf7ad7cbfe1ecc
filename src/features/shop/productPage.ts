/*
 * Turns a product record into what its page says: the main button, the date, the price, the places
 * left and the list of key facts. All of it is computed from the record and the edition, with no
 * state kept. Whether the product is included is settled in one place, and both the button and the
 * price build on that answer. The fact list gathers the other texts and drops the empty ones, so a
 * helper can return an empty string to say that it has nothing to show.
 */
import type { ProductRecord } from '@/api/shop/records';
import { MARVO, QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { formatDuration } from '@/i18n/times';
import { ownValue } from '@/lib/records';
import { joinTexts } from '@/lib/text';
import { costText, courseDates, priceText } from './productFacts';

/** It costs nothing, or the member has access to it already. */
export const isIncluded = ({ transaction, purchased, billing_info }: ProductRecord): boolean =>
  Boolean(transaction || purchased) || billing_info?.type === 'free';

/** A single workout or class, which can also be planned. */
export const isWorkout = ({ product_type }: ProductRecord): boolean =>
  product_type === 'workout' || product_type === 'grouptraining';

/** What the main button says of a product that is included. Any other kind has a page of its own. */
const startTexts: Record<string, (purchased?: boolean) => string> = {
  workout: () => strings('shop.start_product'),
  grouptraining: () => strings('shop.start_product'),
  text: () => strings('shop.open_product'),
  course: (purchased) => strings(purchased ? 'shop.purchased_product' : 'shop.add_product'),
  program: (purchased) => strings(purchased ? 'shop.purchased_product' : 'shop.select_program_date'),
};

/**
 * Three cases in order: a kind without a start text is coming soon, an included product can be
 * started, and anything else is offered at its price. The first case wins even over a free
 * product, as with a free "ptonline".
 */
export function getButtonState(product: ProductRecord): { text: string; disabled: boolean } {
  const { product_type: type, purchased, billing_info: billing } = product;
  const startText = ownValue(startTexts, type)?.(purchased);
  if (!startText) return { text: strings('shop.coming_soon'), disabled: true };

  // Only a count of exactly 0 closes a course. An undefined count leaves it open.
  const isSoldOut = type === 'course' && product.available_client_count === 0;
  if (isIncluded(product)) {
    // A purchased course or program cannot be started again from here, while a workout or text can
    // be opened any number of times. With a transaction alone, a program still offers its start
    // date.
    const hasBegun = purchased && (type === 'course' || type === 'program');
    // isSoldOut comes last because it is a boolean: hasBegun may be undefined, and the result must
    // not be.
    return { text: startText, disabled: hasBegun || isSoldOut };
  }
  // Decides whether a price may be shown, not whether the button works: that takes a payment_url.
  // A subscription without one reads "Coming soon", and so does a program whose cost text is
  // empty.
  const isForSale = type === 'program' || billing?.type === 'direct' || billing?.payment_url;
  return {
    text: (isForSale && costText(billing)) || strings('shop.coming_soon'),
    disabled: !billing?.payment_url || isSoldOut,
  };
}

function getStartDateText(product: ProductRecord): string {
  if (product.period_type === 'start_and_end_date') return courseDates(product);
  // The member picks the date only where there is no payment link. With one, the same period type
  // reads "Start whenever you want".
  const isChosen = product.period_type === 'selectable_start_date' && !product.billing_info?.payment_url;
  return strings(isChosen ? 'shop.selectable_start_date' : 'shop.start_whenever');
}

function getPriceString(product: ProductRecord): string {
  const isFree = product.billing_info?.type === 'free';
  // A free product reads as included even after purchase. A paid one does so with a transaction
  // alone; once purchased it goes on to priceText, which says "Already activated".
  if (isFree || (isIncluded(product) && !product.purchased)) return strings('shop.product_free');
  return priceText(product);
}

/** How many places are left. Online training calls them few at other shares than a bootcamp. */
export function getAttendanceText(product: ProductRecord, isOnline = false): string {
  const { max_client_count: all, available_client_count: left } = product;
  // No total means no text, which also keeps the division below from 0 / 0.
  if (!all || left === undefined) return '';
  const share = left / all;
  // For a bootcamp both conditions count: 2 of 2 is a share of 1 but gives "2 places left". Online
  // the share alone decides, so the same 2 of 2 gives "Limited places".
  if (isOnline ? share > 0.8 : share >= 0.7 && left > 5) return strings('shop.attendance_info.restricted');
  if (isOnline ? share <= 0.2 && left > 5 : left > 5) return strings('shop.attendance_info.limited');
  if (left === 1) return strings('shop.attendance_info.one_left');
  return left === 0
    ? strings('shop.attendance_info.sold_out')
    : strings('shop.attendance_info.x_nbr_left', { nbr: left });
}

const inBrackets = (text: string) => text && `(${text})`;

/** The key facts, each with its icon. One without a text is left out. */
export function pageFacts(product: ProductRecord): { icon: ImageName; text: string }[] {
  const { product_type: type, length_in_weeks: weeks, level = 0, task_count, workout_count } = product;
  const length = weeks ? `${weeks} ${strings('shop.program_info_weeks', { count: weeks })}` : '';
  const start = [getStartDateText(product), inBrackets(length), inBrackets(formatDuration(product.workout?.seconds))];
  const hasLevel = !isWL(MARVO) && !isWL(QN) && type !== 'text';
  // The order here is the order of the facts in the result. Each key is the name of the icon, and
  // a count of 0 is falsy, so it drops out like an empty text.
  const facts = {
    calendar: !isWL(MARVO) && joinTexts(start, ' '),
    price: !isWL(MARVO) && getPriceString(product),
    level: hasLevel && strings('shop.product_level_values')[level],
    tasks: task_count && strings('shop.x_tasks', { count: task_count }),
    workouts: workout_count && strings('shop.x_workouts', { count: workout_count }),
    attendance: (type === 'course' || type === 'ptonline') && getAttendanceText(product),
  } satisfies { [Icon in ImageName]?: unknown };
  return Object.entries(facts).flatMap(([icon, text]) => (text ? { icon: icon as ImageName, text } : []));
}
