/*
 * Builds the storefront from a fixed table of rows, and answers the searches. A page is a list of
 * row ids, and section turns each row into its first products. The category route then serves the
 * rest of the same row by the same id. Both choose products through productsIn, so an offset from
 * one fits the other. The searches also start from productsOf, and differ in the fields they match
 * and in how they shape the result.
 */
import type { ProductKind, ShopSearchResult } from '@/api/shop/records';
import type { StorefrontItem, StorefrontSection } from '@/api/shop/storefrontRecords';
import type { Api, OpenCall } from '../core/area';
import { found } from '../core/refusal';
import { photo } from '../media/addresses';
import type { HeldProduct } from './catalogue';
import { present } from './ownership';
import { pageOf } from './pages';
import { productPage } from './productRoutes';
import { allShops, productsOf } from './shops';

/**
 * What a section shows and which products belong in it. isIn narrows the products of the row's
 * kind, and a row without it takes them all.
 */
type Row = Pick<StorefrontSection, 'type' | 'product_type' | 'title'> &
  Partial<StorefrontSection> & { isIn?: (product: HeldProduct) => boolean };

/**
 * A section shows eight products, while productPage goes on in sixes. A full section gives
 * next_offset 8, and the category route continues from there.
 */
const ROW_SIZE = 8;
/**
 * 900 seconds are a quarter of an hour. A product without a workout time counts as 0 and so as
 * short.
 */
const isShort = ({ workout }: HeldProduct) => (workout?.seconds ?? 0) <= 900;

/** The rows of all pages. A row's id is its place, counted from 1. */
const rows: readonly Row[] = [
  { type: 'carousel', product_type: 'workout', title: 'New this week', isIn: (product) => product.new === true },
  { type: 'category', product_type: 'workout', title: 'Done in a quarter of an hour', isIn: isShort },
  {
    type: 'banner',
    product_type: 'workout',
    title: 'Strong from the start',
    small_title: 'For beginners',
    short_description: 'Light sessions that teach you the lifts.',
    full_description:
      'Nobody is born with a good squat. These sessions are short, calm and well explained, and they need little or no equipment. Do two a week, and you will be ready for any plan in the store.',
    header: photo('studio-curl', 'banner-1'),
    // Level 1 is "easy" in the levels list below.
    isIn: ({ level }) => level === 1,
  },
  { type: 'category', product_type: 'program', title: 'Plans for the next eight weeks' },
  { type: 'category', product_type: 'course', title: 'Bootcamps that start soon' },
  { type: 'category', product_type: 'ptonline', title: 'A coach of your own' },
  {
    type: 'banner',
    product_type: 'workout',
    title: 'No equipment, no excuse',
    small_title: 'Anywhere',
    short_description: 'All that you need is a floor.',
    header: photo('beach-pushup', 'banner-2'),
    isIn: ({ prerequisites }) => prerequisites.length === 0,
  },
  { type: 'category', product_type: 'workout', title: 'Strength', isIn: ({ topic }) => topic === 'Strength' },
  {
    type: 'category',
    product_type: 'workout',
    title: 'Yoga and mobility',
    isIn: ({ topic }) => topic === 'Yoga & mobility',
  },
  {
    type: 'category',
    product_type: 'program',
    title: 'For runners',
    isIn: ({ topic }) => topic === 'Cardio & intervals',
  },
  { type: 'category', product_type: 'program', title: 'Strength plans', isIn: ({ topic }) => topic === 'Strength' },
];

/**
 * The numbers are row ids, so a row put in the middle of the table shifts every later id here. New
 * rows are best added at the end.
 */
const pages: Record<string, readonly number[]> = {
  startpage: [1, 2, 3, 4, 5, 6],
  workout: [1, 2, 7, 8, 9, 3],
  program: [4, 10, 11],
  course: [5],
  ptonline: [6],
};

/**
 * The place in the list is the product's numeric level: 2 gives "medium", and 0 gives undefined,
 * as for a product without a level.
 */
const levels = [undefined, 'easy', 'medium', 'hard'] as const;

/**
 * Storefront items use other field names than product records, so product_type becomes type and
 * header_image becomes image. The numeric level becomes a word.
 */
function item(call: OpenCall, held: HeldProduct): StorefrontItem {
  const { product_type: type, header_image: image, level = 0, ...product } = present(call, held);
  return { ...product, type, image, level: levels[level] };
}

/**
 * productsOf expects the shops' word "knowledge" for texts, and translates it back to "text"
 * itself.
 */
const productsIn = (call: OpenCall, { product_type, isIn = () => true }: Row) =>
  productsOf(call, undefined, product_type === 'text' ? 'knowledge' : product_type).filter(isIn);

/**
 * An id outside the table gives undefined, which found turns into a refusal.
 */
const rowAt = (id: number) => found(rows[id - 1], 'row');

function section(call: OpenCall, id: number): StorefrontSection {
  // isIn is a function for use on the server, so it is taken off before the row is spread into the
  // response. The next line needs it, and so asks for the whole row again.
  const { isIn, ...row } = rowAt(id);
  const all = productsIn(call, rowAt(id));
  const { items, next_offset } = pageOf(all, 0, ROW_SIZE);
  return {
    ...row,
    id,
    products: { products: items.map((product) => item(call, product)), next_offset, product_count: all.length },
  };
}

/**
 * Case doesn't matter, and one matching field is enough. An empty text matches any field that is
 * defined, so it filters nothing out.
 */
const matches = (text: string, ...fields: (string | undefined)[]) =>
  fields.some((field) => field?.toLowerCase().includes(text.toLowerCase()));

/**
 * Looks through products, coaches and shops at once. With a shop id, the products are those of
 * that shop, and so are the coaches, unless the id is above 100. The house shops have such ids and
 * get matching coaches from all channels.
 */
const search = (call: OpenCall, shopId?: number) => {
  const text = call.query.text('searchstring');
  const products = productsOf(call, shopId).filter(({ name, slogan, topic, coach }) =>
    matches(text, name, slogan, topic, coach?.user.name),
  );
  return {
    products: products.map((product) => present(call, product)),
    coaches: call.db.storeCoaches.filter(
      (coach) => matches(text, coach.user.name) && (!shopId || shopId > 100 || coach.shopId === shopId),
    ),
    shops: allShops(call).filter(({ name, tagline }) => matches(text, name, tagline ?? '')),
  };
};

function searchStorefront(call: OpenCall): ShopSearchResult {
  const { products, coaches, shops } = search(call);
  // Products of other kinds, such as texts and group training, match the search but are left out
  // of this result.
  const ofKind = (kind: ProductKind) => products.filter(({ product_type }) => product_type === kind);
  return { programs: ofKind('program'), workouts: ofKind('workout'), courses: ofKind('course'), coaches, shops };
}

/** The search over the whole catalogue, with its filters. */
function searchCatalogue(call: OpenCall) {
  const { query } = call;
  const text = query.optional('searchstring') ?? '';
  const tags = query.json<number[]>('tags', []);
  const wanted = query.json<string[]>('levels', []);
  // Durations are in seconds, and a maximum of 0 means no upper limit. With 600 and 1200, a
  // workout of 900 seconds passes, and a product without a workout time fails as 0.
  const [shortest, longest] = [query.number('min_duration', 0), query.number('max_duration', 0)];
  // Inside this function the name hides the imported found. Each filter that is left empty lets
  // everything through, and a product needs just one of the wanted tags.
  const found = productsOf(call, undefined, query.optional('type')).filter(
    ({ name, slogan, tags: own, level = 0, workout }) =>
      matches(text, name, slogan) &&
      (tags.length === 0 || own.some(({ id }) => tags.includes(id))) &&
      (wanted.length === 0 || wanted.includes(levels[level] ?? '')) &&
      (workout?.seconds ?? 0) >= shortest &&
      (!longest || (workout?.seconds ?? 0) <= longest),
  );
  return productPage(call, found, query.number('offset'));
}

export function storefrontRoutes(api: Api): void {
  api.open.get('v7/storefront', (call) => ({
    shops: allShops(call).slice(0, 8),
    featured_products: [],
    categories: [],
  }));
  // The rows come in the order of the page's list, and an unknown page name is refused.
  api.get('v7/storefront/section/:page', (call) =>
    found(pages[call.params.text('page')], 'page').map((id) => section(call, id)),
  );
  api.get('v7/storefront/category/:id', (call) => {
    // The id is the one that section sent, so the page shows the same products as the row it was
    // opened from.
    const row = rowAt(call.params.number('id'));
    const { title, small_title, short_description, full_description } = row;
    return {
      ...{ title, small_title, short_description, full_description },
      products: productPage(call, productsIn(call, row), call.query.number('offset')),
    };
  });
  api.get('v7/storefront/ayce/products', searchCatalogue);

  api.open.get('v7/storefront/search', searchStorefront);
  api.open.get('v7/storefront/search/suggestions', () => ({
    suggestions: ['Kettlebell', 'Running', 'Yoga', 'Twenty minutes', 'Core', 'Beginner', 'Harbour'],
  }));
  api.open.get('v7/shop/:id/search', (call) => {
    const { products, coaches } = search(call, call.params.number('id'));
    // An empty list of coaches is sent as null.
    return { products, coaches: coaches.length > 0 ? coaches : null };
  });
  api.open.get('v7/shop/:id/search/suggestions', () => ({
    suggestions: ['Strength', 'Plan', 'Mat', 'Morning'],
  }));
}
