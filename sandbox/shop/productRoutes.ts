/*
 * Lists the products of a shop or of the whole catalogue, shows a single one, and hands out free
 * ones. The lists start from productsOf, go through inCategory for the topic, and are cut into
 * pages by productPage, which runs present on just the products of that page. Category ids are
 * places in the categories list, so its order is part of what clients rely on.
 */
import type { Page, ProductCategory, ProductRecord, ShopKind } from '@/api/shop/records';
import type { Api, OpenCall } from '../core/area';
import { day } from '../core/db';
import { found, refuse } from '../core/refusal';
import type { HeldProduct } from './catalogue';
import { topics } from './demoChannels';
import { present, purchase } from './ownership';
import { pageOf } from './pages';
import { productsOf } from './shops';

/**
 * This is also the limit above which a shop shows its topics as categories.
 */
const PAGE_SIZE = 6;

/** Everything of a kind, and then each topic. A category's id is its place, counted from 1. */
const categories = ['All', ...Object.keys(topics)];

/** A topic has the first two products last, so that its shelf doesn't begin like the one with everything. */
const inCategory = (products: HeldProduct[], id: number) =>
  id === 1
    ? products
    : [...products.slice(2), ...products.slice(0, 2)].filter(({ topic }) => topic === categories[id - 1]);

export function productPage(call: OpenCall, products: readonly HeldProduct[], offset = 0): Page<ProductRecord> {
  const { items, next_offset } = pageOf(products, offset, PAGE_SIZE);
  return { products: items.map((product) => present(call, product)), next_offset };
}

function shopProducts(call: OpenCall) {
  const all = productsOf(call, call.params.number('id'), call.params.text('kind'));
  // A small channel has one category, without the topics.
  const shown = all.length > PAGE_SIZE ? categories : categories.slice(0, 1);
  // product_count covers the whole category, while products holds its first page. A category of 14
  // gives a count of 14, six products and a next_offset of 6.
  const categorys: ProductCategory[] = shown.map((name, index) => {
    const products = inCategory(all, index + 1);
    return { id: index + 1, name, product_count: products.length, ...productPage(call, products) };
  });
  const featured = all.filter((product) => product.new).slice(0, 5);
  return { featured_products: featured.map((product) => present(call, product)), categorys };
}

function listProducts(call: OpenCall) {
  const { query } = call;
  const kind: ShopKind = query.text('type');
  // Only the first category of the list counts. An empty or absent list means 1, which is
  // everything.
  const [category = 1] = query.json<number[]>('categorys', []);
  const products = inCategory(
    productsOf(call, query.has('shop_id') ? query.number('shop_id') : undefined, kind),
    category,
  );
  const order = query.optional('order') ?? 'relevance';
  if (!['newest', 'relevance'].includes(order)) refuse(400, 1, 'Unknown order');
  // The order is reversed before the page is cut, so an offset counts from the newest product.
  // "relevance" keeps the order of the catalogue.
  return productPage(call, order === 'newest' ? products.toReversed() : products, query.number('offset'));
}

const findProduct = ({ db, params }: OpenCall): HeldProduct =>
  found(
    db.products.find(({ id }) => id === params.number('id')),
    'product',
  );

export function productRoutes(api: Api): void {
  api.open.get('v7/shop/:id/coachproduct/:kind', shopProducts);
  api.open.get('v7/coachproduct', listProducts);
  api.open.get('v7/coachproduct/:id', (call) => ({ product: present(call, findProduct(call)) }));

  api.post('v7/product/:id/purchase', (call) => {
    const { db, me, query } = call;
    query.text('platform');
    const product = findProduct(call);
    // A product without billing_info is refused here too. One with direct billing goes through the
    // payment page instead.
    if (product.billing_info?.type !== 'free') refuse(402, 402, 'The product is not free');
    purchase(db, me, product, query.has('start_date') ? query.day('start_date') : day(db));
  });
}
