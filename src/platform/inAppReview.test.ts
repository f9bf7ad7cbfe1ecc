/*
 * Checks when startInAppReview asks for a review, with the clock held at NOW and the time of the
 * last request put into storage beforehand.
 */
import { phone } from '@test/device';
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { startInAppReview } from './inAppReview';

const NOW = new Date(2026, 2, 20, 12);
/**
 * A negative count lies in the future: -16 is 16 days ahead, more than 15 away from NOW, so it
 * asks again.
 */
const daysAgo = (days: number, ms = 0) => new Date(NOW.getTime() - days * 86_400_000 - ms).toString();

test.each([
  ['never asked', undefined, true, true, 1],
  ['asked exactly 15 days ago', daysAgo(15), true, false, 0],
  ['asked a second before that', daysAgo(15, 1000), true, true, 1],
  ['a clock that was set back', daysAgo(-16), true, true, 1],
  ['an unreadable time', 'soon', true, true, 1],
  ['no prompt on this phone', undefined, false, true, 0],
])('%s', async (_case, stored, available, storesNow, prompts) => {
  jest.useFakeTimers({ now: NOW });
  jest.mocked(requestReview).mockClear();
  jest.mocked(isAvailableAsync).mockResolvedValue(available);
  if (stored) phone.storage.set('in_App_Review', stored);

  await startInAppReview();

  // The time is stored before the prompt is tried, so it changes even on a phone that shows none.
  expect(phone.storage.get('in_App_Review')).toBe(storesNow ? NOW.toString() : stored);
  expect(requestReview).toHaveBeenCalledTimes(prompts);
});
