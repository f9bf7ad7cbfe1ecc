/*
 * Checks that a course without a header_image falls back to image.
 */
import { render, screen } from '@testing-library/react-native';
import { readShape } from '@/api/shape';
import { productShape } from '@/api/shop/records';
import { CourseCard } from './CourseCard';

test('a course of a Discover list shows its picture, which has another name there', async () => {
  // The record goes through the same shape as shop data, so the test also covers that image
  // survives the reading.
  const product = readShape({ id: 1, name: 'Bootcamp', image: '/hills.jpg' }, productShape);
  if (product) await render(<CourseCard product={product} type="ptonline" />);
  expect(JSON.stringify(screen.toJSON())).toContain('/hills.jpg');
});
