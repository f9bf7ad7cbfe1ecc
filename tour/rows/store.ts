/*
 * Lists rows for the product page, all built by one helper from a name, a product id and the text
 * to show.
 */
import type { TourRow } from '../types';

/** Products by what they show: the demo member has the first one. */
const products = { burn: 751, classAtHome: 2005, plan: 2006, bootcamp: 2007, text: 2018 };

/**
 * The edition falls back to 'pelno'; product('product-text', 2018, 'How to fail a squat', 'marvo')
 * replaces it with 'marvo' and gets params { id: 2018 }.
 */
const product = (name: string, id: number, shows: string, edition: TourRow['edition'] = 'pelno'): TourRow => ({
  name,
  edition,
  route: 'product',
  params: { id },
  shows,
});

export const store: TourRow[] = [
  product('product', products.plan, '495 SEK'),
  product('product-class', products.classAtHome, 'Plan workout'),
  product('product-bootcamp', products.bootcamp, 'Share tips and cheer', 'kovanta'),
  product('product-text', products.text, 'How to fail a squat', 'marvo'),
  product('product-owned', products.burn, 'Go to workout', 'fendra'),
  product('product-quillon', products.bootcamp, 'Coach', 'quillon'),
];
