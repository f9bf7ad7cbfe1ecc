import type { Day } from '@/lib/days';
import type { CoachRecord } from '../inbox/records';
import { listOf, maybe, number, type Shape } from '../shape';

export type ProductKind = 'workout' | 'grouptraining' | 'program' | 'course' | 'text' | 'ptonline';

/** What a shop sorts its products by. It calls its texts "knowledge", and may name kinds that are newer than the app. */
export type ShopKind = ProductKind | 'knowledge' | (string & {});

/** Equipment that a product needs, or what it is tagged with. */
export interface Label {
  id: number;
  name: string;
}

export interface StoreCoach extends CoachRecord {
  /** Finds the coach's presentation. A program may come without it. */
  id?: number;
  description?: string;
  /** With a product, the coach's presentation stands here. */
  user: CoachRecord['user'] & { description?: string };
}

export const storeCoachShape: Shape<StoreCoach> = {
  id: maybe('id'),
  user: { description: maybe('text'), image: maybe('text') },
  description: maybe('text'),
};

export interface PeriodPrice {
  months: number;
  cost_per_month: number;
  total_cost: number;
}

export interface BillingInfo {
  type: 'free' | 'direct' | 'subscription' | '' | (string & {});
  /** Where a card pays for it. */
  payment_url?: string;
  cost?: number | string;
  currency?: string;
  subscriptions?: object[];
  /** The plans of online personal training. */
  period_prices?: PeriodPrice[];
}

export interface SalesTexts {
  for_who?: string;
  not_for?: string;
  expected_result?: string;
  approach?: string;
  whats_included: { title: string; text?: string; image: string }[];
}

/** A product of the store. Lists leave out what only its own page shows. */
export interface ProductRecord {
  id: number;
  name: string;
  slogan?: string;
  /** Markdown. */
  description?: string;
  header_image?: string;
  /** In its place in the lists of Discover. */
  image?: string;
  product_type: ProductKind;
  billing_info?: BillingInfo;
  purchased?: boolean;
  /** The member has access to it. */
  transaction?: object;
  /** The workout or the text behind it. */
  template_id?: number;
  period_type?: 'start_and_end_date' | 'selectable_start_date' | (string & {});
  start_date?: Day;
  end_date?: Day;
  /** 1 is light, 2 medium and 3 advanced. */
  level?: number;
  length_in_weeks?: number;
  workout_count?: number;
  task_count?: number;
  workout?: { seconds?: number };
  max_client_count?: number;
  available_client_count?: number;
  prerequisites: Label[];
  tags: Label[];
  coach?: StoreCoach;
  coach_image?: string;
  coach_chat?: boolean;
  shop?: Pick<ShopRecord, 'name' | 'icon' | 'background_gradient'>;
  new?: boolean;
  sales_texts?: SalesTexts;
  nutrition_plan?: { description?: string };
  social_group?: object;
  is_favorite?: boolean;
}

/** The lists of Discover may say it in words, as the storefront does. */
const level = (value: unknown) => number({ easy: 1, medium: 2, hard: 3 }[String(value)] ?? value);

export const labelsShape = maybe(listOf({ id: 'id', name: 'text' }), []);
const figure = maybe(number);
const text = maybe('text');

export const billingShape: Shape<BillingInfo> = {
  type: maybe('text', ''),
  payment_url: text,
  period_prices: maybe(listOf({ months: number }), []),
};

const salesShape: Shape<SalesTexts> = { whats_included: maybe(listOf({ title: 'text' }), []) };

export const productShape: Shape<ProductRecord> = {
  id: 'id',
  name: maybe('text', ''),
  product_type: maybe('text', ''),
  slogan: text,
  description: text,
  header_image: text,
  image: text,
  billing_info: maybe(billingShape),
  transaction: maybe('record'),
  start_date: text,
  end_date: text,
  level: maybe(level),
  length_in_weeks: figure,
  workout_count: figure,
  task_count: figure,
  max_client_count: figure,
  available_client_count: figure,
  template_id: figure,
  workout: maybe({ seconds: figure }),
  prerequisites: labelsShape,
  tags: labelsShape,
  coach: maybe(storeCoachShape),
  shop: maybe({ name: 'text', icon: text, background_gradient: maybe('record') }),
  sales_texts: maybe(salesShape),
  nutrition_plan: maybe('record'),
};

/** A channel: the chain's own shop, a coach's or a partner's. */
export interface ShopRecord {
  id: number;
  name: string;
  tagline?: string | null;
  header?: string;
  icon?: string;
  logo?: string;
  background_gradient?: { top_color?: string; bottom_color?: string };
  colors?: { accent?: string; accent_text?: string; logo_background?: string };
  /** In the order of its tabs. */
  product_types: ShopKind[];
  about?: string;
  contact_email?: string;
  /** Only on a shop that was asked for by itself. */
  featured_products: ProductRecord[];
}

export const shopShape: Shape<ShopRecord> = {
  id: 'id',
  name: maybe('text', ''),
  tagline: text,
  header: text,
  icon: text,
  logo: text,
  background_gradient: maybe('record'),
  colors: maybe('record'),
  product_types: maybe(listOf('text'), []),
  about: text,
  contact_email: text,
  featured_products: maybe(listOf(productShape), []),
};

export interface Page<Item> {
  products: Item[];
  next_offset?: number | null;
}

export interface ProductCategory extends Page<ProductRecord> {
  id: number;
  name: string;
  /** Of the whole category, of which `products` may be the first few. */
  product_count: number;
}

/** The products of one kind in one shop. */
export interface ShopProductList {
  featured_products: ProductRecord[];
  categorys: ProductCategory[];
}

const products = maybe(listOf(productShape), []);

export const productPageShape: Shape<Page<ProductRecord>> = { products, next_offset: figure };

export const shopProductsShape: Shape<ShopProductList> = {
  featured_products: products,
  categorys: maybe(
    listOf({ id: 'id', name: maybe('text', ''), product_count: maybe(number, 0), products, next_offset: figure }),
    [],
  ),
};

export interface ShopSearchResult {
  programs: ProductRecord[];
  workouts: ProductRecord[];
  courses: ProductRecord[];
  coaches: StoreCoach[];
  shops: ShopRecord[];
}

const coaches = maybe(listOf(storeCoachShape), []);

export const searchResultShape: Shape<ShopSearchResult> = {
  programs: products,
  workouts: products,
  courses: products,
  coaches,
  shops: maybe(listOf(shopShape), []),
};

/** What a search within one shop finds. */
export interface FoundInShop {
  products: ProductRecord[];
  coaches: StoreCoach[];
}

export const foundInShopShape: Shape<FoundInShop> = { products, coaches };

export interface FavouriteRecord {
  id: number;
  type: string;
  refId: number;
  product: {
    id: number;
    name: string;
    image: string | null;
    type: string;
    channel: { id: number; name: string } | null;
    coach: { id: number; userName: string; firstName: string; lastName: string; image: string | null } | null;
  };
  createdAt: string;
}
