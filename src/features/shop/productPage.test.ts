/*
 * Checks the texts and the button state that a product page shows, one table for each question
 * asked of a product. A row gives the fields that matter, and the builder below fills in the rest
 * of the record. Expected texts are the finished English ones, so a row also fails when a
 * translation or a date format changes.
 */
import type { BillingInfo, ProductRecord } from '@/api/shop/records';
import { getAttendanceText, getButtonState, pageFacts } from './productPage';

/**
 * The fields are spread last, so a row can replace any default. Without them it is a workout with
 * no billing_info, which is neither included nor for sale.
 */
const product = (fields: Partial<ProductRecord>): ProductRecord => ({
  id: 1,
  name: 'Kettlebell basics',
  product_type: 'workout',
  prerequisites: [],
  tags: [],
  ...fields,
});

const free: BillingInfo = { type: 'free' };
/**
 * It has a price but no payment_url: the button shows "495 SEK" and stays disabled.
 */
const unpriced: BillingInfo = { type: 'direct', cost: 495, currency: 'SEK' };
const sold: BillingInfo = { ...unpriced, payment_url: 'https://pay.example.com/1' };
/**
 * A transaction without the purchased flag. That is enough to count as included, but the price
 * then reads "Included" and not "Already activated".
 */
const held = { transaction: { id: 1 } };
const owned = { ...held, purchased: true };

test.each<[Partial<ProductRecord>, string, 'can be pressed' | 'is disabled']>([
  [{ billing_info: free }, 'Go to workout', 'can be pressed'],
  [{ billing_info: sold }, '495 SEK', 'can be pressed'],
  [{ billing_info: unpriced }, '495 SEK', 'is disabled'],
  [{ billing_info: sold, ...held }, 'Go to workout', 'can be pressed'],
  [{ billing_info: sold, ...owned }, 'Go to workout', 'can be pressed'],
  [{ billing_info: { type: 'subscription' } }, 'Coming soon', 'is disabled'],
  [{ product_type: 'text', billing_info: sold, ...owned }, 'Open', 'can be pressed'],
  [{ product_type: 'program', billing_info: free }, 'Select start date', 'can be pressed'],
  [{ product_type: 'program', billing_info: { type: '' } }, 'Coming soon', 'is disabled'],
  [{ product_type: 'program', billing_info: free, ...owned }, 'Already activated', 'is disabled'],
  [{ product_type: 'course', billing_info: free, available_client_count: 3 }, 'Start', 'can be pressed'],
  [{ product_type: 'course', billing_info: free, available_client_count: 0 }, 'Start', 'is disabled'],
  [{ product_type: 'course', billing_info: sold, available_client_count: 0 }, '495 SEK', 'is disabled'],
  [{ product_type: 'ptonline', billing_info: free }, 'Coming soon', 'is disabled'],
])('the main button of %j says "%s" and %s', (fields, text, press) => {
  // The third column is wording for the test's title and becomes the flag here. toEqual tells
  // undefined from false, so disabled has to be a real boolean.
  expect(getButtonState(product(fields))).toEqual({ text, disabled: press === 'is disabled' });
});

const dated = { period_type: 'start_and_end_date', start_date: '2024-03-03' };

test.each<[Partial<ProductRecord>, string]>([
  [{ ...dated, end_date: '2024-04-05' }, '3 Mar - 05 Apr'],
  [{ ...dated, length_in_weeks: 1 }, '3 Mar - (1 Week)'],
  [{ period_type: 'selectable_start_date', length_in_weeks: 8 }, 'Selectable start date (8 Weeks)'],
  [{ period_type: 'selectable_start_date', billing_info: sold }, 'Start whenever you want'],
  [{ workout: { seconds: 2730 } }, 'Start whenever you want (45 min 30 sec)'],
  [{ period_type: 'start_and_end_date' }, 'Coming soon'],
])('the facts of %j begin with "%s"', (fields, text) => {
  // The calendar fact comes first in the list, so index 0 is the date text. 2730 seconds give 45 ×
  // 60 + 30, hence "45 min 30 sec".
  expect(pageFacts(product(fields))[0]?.text).toBe(text);
});

test.each<[Partial<ProductRecord>, string]>([
  [{ billing_info: sold }, '495 SEK'],
  [{ billing_info: unpriced }, '495 SEK'],
  [{}, 'Coming soon'],
  [{ billing_info: unpriced, ...held }, 'Included'],
  [{ billing_info: unpriced, ...owned }, 'Already activated'],
  [{ billing_info: free, ...owned }, 'Included'],
])('the price of %j reads "%s"', (fields, text) => {
  // Found by its icon, since its index depends on which facts before it have a text.
  expect(pageFacts(product(fields)).find(({ icon }) => icon === 'price')?.text).toBe(text);
});

test.each([
  [20, 14, 'Limited places', '14 places left'],
  [20, 13, 'A few places left', '13 places left'],
  [20, 5, '5 places left', '5 places left'],
  [100, 20, 'A few places left', 'A few places left'],
  [10, 9, 'Limited places', 'Limited places'],
  [2, 2, '2 places left', 'Limited places'],
  [10, 1, '1 place left', '1 place left'],
  [10, 0, 'No places left', 'No places left'],
  [0, 0, '', ''],
])('of %i places, %i left reads "%s", and for online training "%s"', (all, left, text, online) => {
  // The rows sit on the limits: 14 of 20 is exactly 0.7 and 20 of 100 exactly 0.2, and both limits
  // are inclusive.
  const places = product({ max_client_count: all, available_client_count: left });
  expect([getAttendanceText(places), getAttendanceText(places, true)]).toEqual([text, online]);
});
