/*
 * Renders a category row without products and looks for its heading button, which must be there
 * for workouts, programs and courses and missing for the kinds ptonline and knowledge.
 */
import { render, screen } from '@testing-library/react-native';
import type { StorefrontSection } from '@/api/shop/storefrontRecords';
import { StorefrontRow } from './StorefrontRow';

test.each([
  ['workout', true],
  ['program', true],
  ['course', true],
  ['ptonline', false],
  ['knowledge', false],
])('an empty row of kind %s leads to all of them: %s', async (product_type, leads) => {
  const row = { id: 1, type: 'category', title: 'New', product_type, products: { products: [] } };
  await render(<StorefrontRow row={row as unknown as StorefrontSection} />);
  expect(!!screen.queryByRole('button', { name: 'New, See all' })).toBe(leads);
});
