/*
 * Finds shops and the products that each one sells. Stored channels come from the database, while
 * house shops are built on request from a small table and take their name from the host of the
 * request. productsOf is the one place that decides what a shop sells, and the kinds, the featured
 * products and the lists of other modules all follow from it. findShop and allShops pass each shop
 * through withKinds before it leaves.
 */
import type { ProductRecord, ShopKind, ShopRecord } from '@/api/shop/records';
import type { OpenCall } from '../core/area';
import { notFound } from '../diary/entries';
import { isSoldOn } from '../letters/host';
import { photo } from '../media/addresses';
import type { Scene } from '../media/scenes/scenes';
import type { HeldProduct, Topic } from './catalogue';
import { present } from './ownership';

/** The shops that hold the products of all channels: a chain's own, or several that share them by topic. */
const houseShops: Record<string, { id: number; suffix?: string; topics?: Topic[]; scene?: Scene }> = {
  house: { id: 108 },
  fendra: { id: 101 },
  marvo: { id: 102 },
  ostavo: { id: 103 },
  strength: { id: 104, suffix: 'Strength', topics: ['Strength', 'Cardio & intervals'], scene: 'racks' },
  balance: { id: 105, suffix: 'Balance', topics: ['Yoga & mobility', 'Core & balance'], scene: 'studio-lotus' },
  kitchen: { id: 106, suffix: 'Kitchen', topics: ['Food & recovery'], scene: 'kitchen' },
};

/**
 * Keys of houseShops, in the order in which allShops lists them for this edition.
 */
const KOVANTA = ['strength', 'balance', 'kitchen'];

/** "Telmark Global" on telmark-global's host. */
function editionName(origin: string): string {
  // Only the first label of the host counts. Each letter at the start or after a hyphen becomes a
  // capital, and the hyphen becomes a space.
  const [host = ''] = new URL(origin).hostname.split('.');
  const name = host.replace(/(^|-)([a-z])/g, (_, gap, letter) => (gap && ' ') + letter.toUpperCase());
  return /^[A-Z]/.test(name) ? name : 'House';
}

/**
 * A shop before withKinds has worked out the fields that depend on its products.
 */
type Shop = Omit<ShopRecord, 'product_types' | 'featured_products'>;

function houseShop({ origin }: OpenCall, key: string): Shop {
  const { id, suffix, scene = 'welcome' } = houseShops[key] ?? notFound();
  // The filter drops a missing suffix, so there is no trailing space: "Telmark Global" for house,
  // "Telmark Global Kitchen" for kitchen.
  const name = [editionName(origin), suffix].filter(Boolean).join(' ');
  return {
    id,
    name,
    tagline: 'Workouts, plans and coaches for every day',
    about: `Everything that ${name} and its coaches have made for you, in one place.`,
    header: photo(scene, `house-${id}`),
    icon: `/media/shop-logo/${id}.svg`,
    logo: `/media/shop-logo/${id}.svg`,
    background_gradient: { top_color: '#2A3550', bottom_color: '#151B2B' },
    colors: { accent: '#2A3550', accent_text: '#FFFFFF', logo_background: '#151B2B' },
    contact_email: 'store@example.com',
  };
}

/**
 * product_types keeps this order.
 */
const KINDS: readonly ShopKind[] = ['workout', 'grouptraining', 'program', 'course', 'knowledge', 'ptonline'];

/** Shops call their texts knowledge. */
const isOfKind = ({ product_type }: HeldProduct, kind: ShopKind) =>
  product_type === (kind === 'knowledge' ? 'text' : kind);

/**
 * Without a shop id, products of all channels pass. A house shop takes them by topic, or all of
 * them if it names no topics: 106 gets "Food & recovery" and 108 gets everything. Any other id
 * matches the product's own shopId. In each case the product must also be sold on the host that
 * asks.
 */
export function productsOf(call: OpenCall, shopId: number | undefined, kind?: ShopKind): HeldProduct[] {
  const house = Object.values(houseShops).find(({ id }) => id === shopId);
  return call.db.products.filter(
    (product) =>
      isSoldOn(call, product.id) &&
      (shopId === undefined || (house ? (house.topics?.includes(product.topic) ?? true) : product.shopId === shopId)) &&
      (!kind || isOfKind(product, kind)),
  );
}

const withKinds = (call: OpenCall, shop: Shop): ShopRecord => {
  // A kind is listed only if the shop has at least one product of it.
  const product_types = KINDS.filter((kind) => productsOf(call, shop.id, kind).length > 0);
  return { ...shop, product_types, featured_products: [] };
};

/** By its id, or a chain's by its name. */
export function findShop(call: OpenCall, id: string): ShopRecord {
  // House shops are tried first, by key or by number, so "kitchen" and "106" find the same one. A
  // stored channel with the same number would be hidden.
  const key = Object.keys(houseShops).find((name) => name === id || String(houseShops[name]?.id) === id);
  const shop = key ? houseShop(call, key) : call.db.shops.find((held) => String(held.id) === id);
  return withKinds(call, shop ?? notFound());
}

export const allShops = (call: OpenCall): ShopRecord[] =>
  call.editions.includes('kovanta')
    ? KOVANTA.map((key) => withKinds(call, houseShop(call, key)))
    : call.db.shops.map((shop) => withKinds(call, shop));

/** With what only its own page shows. */
export function wholeShop(call: OpenCall, id: string): ShopRecord & { products: Record<string, ProductRecord[]> } {
  const shop = findShop(call, id);
  const all = productsOf(call, shop.id);
  // New products and programs both qualify, and the first four in catalogue order are taken.
  const featured_products = all.filter((product) => product.new || product.product_type === 'program').slice(0, 4);
  return { ...shop, featured_products: featured_products.map((product) => present(call, product)), products: {} };
}
