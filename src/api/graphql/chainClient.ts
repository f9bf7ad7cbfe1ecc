import { ApolloClient, type NormalizedCacheObject } from '@apollo/client';
import { onAppStateChange } from '@/platform/appState';
import { onSessionEnd } from '../session';
import { createCache } from './createCache';
import { createLink } from './links';
import { savedCache } from './savedCache';

const cache = createCache();
let signedOutMeanwhile = false;

/** Weeks of classes would make the next start slow, and are out of date by then. */
function lastingPart(): NormalizedCacheObject {
  const { ROOT_QUERY, ...others } = cache.extract();
  const fields = Object.entries(ROOT_QUERY ?? {}).filter(([field]) => !field.startsWith('classes('));
  return { ...others, ROOT_QUERY: Object.fromEntries(fields) };
}

/** A screen may have asked, and failed, while this was being read. What has been answered meanwhile is newer. */
function restore(saved: NormalizedCacheObject): void {
  const { ROOT_QUERY, ...others } = cache.extract();
  cache.restore({ ...saved, ...others, ROOT_QUERY: { ...saved.ROOT_QUERY, ...ROOT_QUERY } });
  // Only the end of a batch is told to the screens.
  cache.batch({ update() {} });
}

const restored = savedCache.read().then((saved) => {
  if (!signedOutMeanwhile) restore(saved as NormalizedCacheObject);
  onAppStateChange((state) => state === 'background' && savedCache.write(lastingPart()));
});

/** The gym chain's client. Its cache is kept on the device, so that bookings show without a connection. */
export const client = Object.assign(
  new ApolloClient({
    link: createLink(),
    cache,
    // A question would join an equal one under way: one that ended with the last sign-out, or is from before a change.
    queryDeduplication: false,
    devtools: { enabled: false },
  }),
  { hydrated: (): Promise<void> => restored },
);

onSessionEnd(() => {
  signedOutMeanwhile = true;
  void cache.reset({ discardWatches: true });
});
