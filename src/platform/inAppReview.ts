import { keyValueStore } from './keyValueStore';
import { reportError } from './reports';
import { requestStoreReview } from './storeReview';

const KEY = 'in_App_Review';
const QUIET_MS = 15 * 86_400_000;

/** Call it after a moment of success, and do not wait. It asks for a review at most once in 15 days. */
export async function startInAppReview(): Promise<void> {
  try {
    const askedAt = Date.parse((await keyValueStore.get(KEY)) ?? '');
    // A time that is missing or unreadable fails this test too.
    if (Math.abs(Date.now() - askedAt) <= QUIET_MS) return;
    await keyValueStore.set(KEY, new Date().toString());
    await requestStoreReview();
  } catch (error) {
    reportError('Could not ask for a review', error);
  }
}
