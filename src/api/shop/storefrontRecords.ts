import { listOf, maybe, number, type Shape } from '../shape';
import {
  billingShape,
  labelsShape,
  type Page,
  type ProductKind,
  type ProductRecord,
  productPageShape,
  storeCoachShape,
} from './records';

const text = maybe('text');
const figure = maybe(number);

/** A product in a row of the storefront. It spells a few fields in its own way. */
export interface StorefrontItem
  extends Pick<
    ProductRecord,
    | 'id'
    | 'name'
    | 'slogan'
    | 'start_date'
    | 'length_in_weeks'
    | 'workout'
    | 'coach'
    | 'billing_info'
    | 'prerequisites'
    | 'tags'
  > {
  type: ProductKind;
  image?: string;
  level?: 'easy' | 'medium' | 'hard';
  /** The name to show for the shop, if it has another one. */
  channel?: string;
  shop?: { name: string };
}

export const storefrontItemShape: Shape<StorefrontItem> = {
  id: 'id',
  name: maybe('text', ''),
  type: maybe('text', ''),
  slogan: text,
  image: text,
  level: text,
  channel: text,
  start_date: text,
  length_in_weeks: figure,
  workout: maybe({ seconds: figure }),
  coach: maybe(storeCoachShape),
  billing_info: maybe(billingShape),
  prerequisites: labelsShape,
  tags: labelsShape,
  shop: maybe({ name: 'text' }),
};

/** One row of a storefront page. */
export interface StorefrontSection {
  /** Also the id of the category that holds all of the row. */
  id: number;
  type: 'carousel' | 'category' | 'banner';
  product_type: ProductKind;
  title: string;
  small_title?: string;
  short_description?: string;
  full_description?: string;
  header?: string;
  products: Page<StorefrontItem> & { product_count: number };
}

const categoryTexts = { small_title: text, short_description: text, full_description: text };

export const storefrontSectionShape: Shape<StorefrontSection> = {
  id: 'id',
  type: 'text',
  product_type: maybe('text', ''),
  title: maybe('text', ''),
  ...categoryTexts,
  header: text,
  // A banner may have none.
  products: maybe(
    { products: maybe(listOf(storefrontItemShape), []), product_count: maybe(number, 0), next_offset: figure },
    { products: [], product_count: 0 },
  ),
};

/** All of a storefront row, page by page. */
export interface StorefrontCategory extends Pick<StorefrontSection, keyof typeof categoryTexts | 'title'> {
  products: Page<ProductRecord>;
}

export const storefrontCategoryShape: Shape<StorefrontCategory> = {
  title: maybe('text', ''),
  ...categoryTexts,
  products: productPageShape,
};
