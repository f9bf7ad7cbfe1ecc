/*
 * Checks that a list's kind, when given, overrides the product's own.
 */
import { render, screen } from '@testing-library/react-native';
import type { ProductRecord } from '@/api/shop/records';
import { ResultCard } from './ResultCard';

const program = { id: 1, name: 'Hills', product_type: 'program', length_in_weeks: 6, prerequisites: [], tags: [] };

// As a program, the weeks stand alone in the badge; as a course, they begin a line.
test.each([
  [undefined, '6 Weeks'],
  ['course', /^6 Weeks • /],
])('a program in a list of kind %s has the texts of that kind', async (type, text) => {
  await render(<ResultCard product={program as unknown as ProductRecord} type={type} />);
  expect(screen.getByText(text)).toBeTruthy();
});
