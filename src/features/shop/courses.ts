import type { ProductCategory, ProductRecord } from '@/api/shop/records';
import { type Day, daysBetween } from '@/lib/days';

/** The courses of all categories, each once: first the next ones to start, then those that started last. */
export function coursesInOrder(categories: readonly ProductCategory[], now: Day): ProductRecord[] {
  const all = new Map(categories.flatMap(({ products }) => products).map((product) => [product.id, product]));
  const daysAgo = ({ start_date = '2000-01-01' }: ProductRecord) => daysBetween(start_date, now);
  const courses = [...all.values()];
  return [
    ...courses.filter((course) => daysAgo(course) <= 0).sort((a, b) => daysAgo(b) - daysAgo(a)),
    ...courses.filter((course) => !(daysAgo(course) <= 0)).sort((a, b) => daysAgo(a) - daysAgo(b)),
  ];
}
