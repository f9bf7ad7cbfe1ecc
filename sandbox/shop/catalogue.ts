/*
 * Builds the shops, coaches and products of the demo from the channels in demoChannels. The seed
 * walks the channels in order, and each product line goes through product, which adds billing,
 * plan length and sales texts by kind. Shop and coach ids follow from a channel's place, and most
 * product ids from the number of products so far, so a change of order changes ids.
 */
import type { BillingInfo, ProductKind, ProductRecord, ShopRecord, StoreCoach } from '@/api/shop/records';
import { DEMO_COACH_ID } from '../coaching/demoIds';
import { type Db, day } from '../core/db';
import { demoCoachInfo } from '../diary/demoWeek';
import { iconId, type Pictogram } from '../logging/pictograms';
import { photo, portrait } from '../media/addresses';
import { type Channel, channels, equipment, type ProductLine, tagNames, topics } from './demoChannels';

export type Topic = keyof typeof topics;

/** A product as the services hold it: what it is to a member is put in when it is sent. */
export interface HeldProduct extends Omit<ProductRecord, 'is_favorite' | 'purchased' | 'transaction' | 'template_id'> {
  /**
   * Ties the product to its shop, as shopId does for the coaches in the store.
   */
  shopId: number;
  topic: Topic;
}

type HeldShop = Omit<ShopRecord, 'product_types' | 'featured_products'>;

declare module '../core/db' {
  interface Db {
    shops: HeldShop[];
    products: HeldProduct[];
    storeCoaches: (StoreCoach & { id: number; shopId: number })[];
  }
}

const FIRST_PRODUCT_ID = 2001;

/** What each kind offers, under the product's own pitch. */
const offers: Record<ProductKind, string> = {
  workout: 'Press start, and the player takes you through every exercise. Change any weight as you go.',
  grouptraining: 'A class on video. Follow along at home, or put the phone against a wall in the gym.',
  program:
    'The whole plan lands in your diary, day by day:\n\n- every workout with sets, weights and videos\n- short texts that explain the why\n- a chat for your questions',
  course: 'You train with a group that starts on the same day. The coach posts in your group, and answers in the chat.',
  text: 'A short read for a coffee break. It stays among your saved texts.',
  ptonline:
    'Tell the coach about your training and your week. You get a plan of your own, and a new one whenever life changes.',
};

const icon = (name: Pictogram) => `/media/images/fine_icons/${iconId(name)}.png`;

const included = [
  { title: 'Your own plan', text: 'Made for your goal, your equipment and your week.', image: icon('checklist') },
  {
    title: 'Weekly check-in',
    text: 'The coach reads your diary, and adjusts the plan.',
    image: icon('pulse'),
  },
  { title: 'Chat', text: 'Ask whenever you like. An answer comes within a day.', image: icon('face') },
  { title: 'Videos', text: 'Send a lift, and get it back with comments.', image: icon('camera') },
];

/**
 * The longer the period, the lower the monthly price: 300 a month becomes 320 for one month, 300
 * for three and 270 for six. The total is taken from the rounded price, so the two always agree:
 * 270 * 6 = 1620.
 */
const periods = (monthly: number) =>
  [1, 3, 6].map((months) => {
    const cost_per_month = Math.round(monthly * (1.1 - months / 30));
    return { months, cost_per_month, total_cost: cost_per_month * months };
  });

function billing(kind: ProductKind, price: number | undefined): BillingInfo {
  // Only a missing price means free. A price of 0 goes on and gets a billing type with a cost.
  if (price === undefined) return { type: 'free' };
  if (kind === 'ptonline') return { type: 'subscription', currency: 'SEK', period_prices: periods(price) };
  return { type: 'direct', cost: price, currency: 'SEK' };
}

/**
 * The spreads at the end add fields by kind, and a later one overrides an earlier one. A program
 * with days therefore keeps its start date but ends up with the period type
 * "selectable_start_date". Free places come from the id, between 4 and 20: id 2001 leaves a
 * remainder of 12 by 17, and so has 8 of 20 left.
 */
function product(
  db: Db,
  line: ProductLine,
  id: number,
  shopId: number,
  channel: Channel,
  coach: StoreCoach,
): HeldProduct {
  const [kind, name, slogan, subject, { minutes, weeks, level, needs = [], price, days, isNew }] = line;
  const isPlan = kind === 'program' || kind === 'course';
  // Weeks win when given; otherwise the length comes from the days, so [7, 35] makes 4 weeks. A
  // plan of 4 weeks then counts 12 workouts and 4 tasks. With neither, the length is sent as 0.
  const length = weeks ?? (days && Math.round((days[1] - days[0]) / 7));
  const { topic } = channel;
  return {
    id,
    shopId,
    topic,
    name,
    slogan,
    description: offers[kind],
    header_image: photo(subject, id),
    product_type: kind,
    billing_info: billing(kind, price),
    level: level ?? 0,
    length_in_weeks: length ?? 0,
    workout_count: isPlan && length ? length * 3 : 0,
    task_count: isPlan && length ? length : 0,
    workout: minutes ? { seconds: minutes * 60 } : undefined,
    prerequisites: needs.map((tool) => ({ id: equipment[tool], name: tool.replace(/^an? /, '') })),
    tags: topics[topic].map((tag) => ({ id: tag, name: tagNames[tag] ?? topic })),
    coach,
    coach_image: coach.user.image ?? undefined,
    coach_chat: isPlan || kind === 'ptonline',
    new: isNew ?? false,
    ...(days && {
      start_date: day(db, days[0]),
      end_date: day(db, days[1]),
      period_type: 'start_and_end_date',
      max_client_count: 20,
      available_client_count: 20 - (id % 17),
      social_group: { id, name },
    }),
    ...(kind === 'program' && { period_type: 'selectable_start_date' }),
    ...(kind === 'ptonline' && { max_client_count: 12, available_client_count: 4 }),
    ...((isPlan || kind === 'ptonline') && {
      sales_texts: {
        for_who: 'Anyone who wants a plan, and someone who follows it up.',
        not_for: 'Those with an injury that has not been looked at.',
        expected_result: 'More energy, better numbers, and a habit that stays.',
        approach: 'Three sessions a week, with one small step up each time.',
        whats_included: kind === 'ptonline' ? included : [],
      },
    }),
  };
}

/** What the demo member already has goes by the ids of the diary. */
const ownIds: Record<string, number> = {
  'Twenty-minute burn': 751,
  'Morning circuit': 752,
  [demoCoachInfo.product ?? '']: demoCoachInfo.product_id ?? 0,
};

/**
 * Empties all three lists first, since product ids are counted from the length of db.products.
 */
export function seedCatalogue(db: Db): void {
  db.shops = [];
  db.products = [];
  db.storeCoaches = [];
  for (const [index, channel] of channels.entries()) {
    // Shops count from 1 in channel order. The codes in settings/codes.ts point to shops 1 and 2
    // by number, so a new channel belongs at the end.
    const id = index + 1;
    const { name, tagline, about, scene, colors, products, coach } = channel;
    const [accent, deep] = colors;
    const [firstname, lastname, gender, description] = coach;
    const coachId = DEMO_COACH_ID + index;
    const image = portrait(firstname.toLowerCase(), gender);
    const user = { id: coachId, name: `${firstname} ${lastname}`, firstname, lastname, image };
    // The same coach in two forms: products carry the description inside the user, while the
    // store's list has it beside the user.
    const productCoach: StoreCoach = { id: coachId, user: { ...user, description } };
    db.storeCoaches.push({ id: coachId, description, user, shopId: id });
    db.shops.push({
      ...{ id, name, tagline, about },
      header: photo(scene, `shop-${id}`),
      icon: `/media/shop-logo/${id}.svg`,
      logo: `/media/shop-logo/${id}.svg`,
      background_gradient: { top_color: accent, bottom_color: deep },
      colors: { accent, accent_text: '#FFFFFF', logo_background: deep },
      contact_email: `${name.toLowerCase().replace(/[^a-z]+/g, '-')}@example.com`,
    });
    for (const line of products) {
      // A product named in ownIds keeps its diary id, which takes an exact match of the name. The
      // others get 2001 plus the number of products so far, own ones included: if the third
      // product is "Morning circuit", it gets 752 and the fourth gets 2004. The gap does no harm,
      // as the ids stay unique.
      const productId = ownIds[line[1]] ?? FIRST_PRODUCT_ID + db.products.length;
      db.products.push(product(db, line, productId, id, channel, productCoach));
    }
  }
}
