/*
 * Checks the filter rules on four small products, first through the plain functions and then
 * through the hook that holds the chosen keys.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ProductRecord } from '@/api/shop/records';
import { filterProducts, getFilterOptions, toggleFilter } from './sections';
import { useProductFilters } from './useProductFilters';

const mat = { id: 34, name: 'mat' };
const band = { id: 35, name: 'band' };
const product = (id: number, tags: number[], seconds?: number, prerequisites = [mat]): ProductRecord => ({
  ...{ id, name: `Product ${id}`, product_type: 'workout', prerequisites },
  tags: tags.map((tag) => ({ id: tag, name: '' })),
  workout: { seconds },
});

/**
 * The lengths sit on the limits: 900 and 1800 seconds belong to two ranges each, 3601 is one
 * second past the hour, and the last product has no length.
 */
const products = [
  product(1, [402], 900),
  product(2, [401, 402], 1800, []),
  product(3, [400], 3601, [{ ...band, name: 'elastic band' }]),
  product(4, [402], undefined, [mat, band]),
];
const all = getFilterOptions(['where', 'target', 'duration'], products).flatMap(({ filters }) => filters);

// Tags 401 and 400 share a group and widen the result to 2 and 3, while "max 15" is another group
// and narrows 402 to product 1. "tools" alone keeps all four, even product 2, which needs none.
test.each([
  [['tag 402'], [1, 2, 4]],
  [
    ['tag 401', 'tag 400'],
    [2, 3],
  ],
  [['tag 402', 'max 15'], [1]],
  [['15-30min'], [1, 2]],
  [['60+ min'], [3]],
  [['no-tools'], [2]],
  [['tools'], [1, 2, 3, 4]],
  [
    ['tools', 'tool 35 band'],
    [3, 4],
  ],
  [
    ['tools', 'tool 34 mat', 'tool 35 band'],
    [1, 3, 4],
  ],
  [['tag 716'], []],
])('%j leaves the products %j', (keys, left) =>
  expect(
    filterProducts(
      all.filter(({ key }) => keys.includes(key)),
      products,
    ).map(({ id }) => id),
  ).toEqual(left),
);

test('equipment is listed once for each name, and goes when "equipment" is switched off', () => {
  // Two products need the mat, yet it is listed once. The bands share id 35 but differ in name, so
  // both stay.
  expect(all.filter(({ under }) => under).map(({ name }) => name)).toEqual(['mat', 'elastic band', 'band']);
  expect(toggleFilter(['tag 402', 'tools', 'tool 34 mat'], 'tools', all)).toEqual(['tag 402']);
});

test('filters that only the sheet has count too, and say that there may be more than they have found', async () => {
  const category = { id: 1, name: 'All', products, product_count: 9 };
  const { result } = await renderHook(() =>
    useProductFilters(['where', 'duration'], { featured_products: [], categorys: [category] }),
  );
  await act(() => result.current.sheet.onToggle('60+ min'));
  expect(result.current.inForce.map(({ name }) => name)).toEqual(['60+ min']);
  // Only product 3 is found, and the plus is there because 4 of 9 products are held.
  expect(result.current.sheet.hits).toBe('1+');
});
