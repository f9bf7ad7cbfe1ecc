import { ApolloClient } from '@apollo/client';
import { onSessionEnd } from '../session';
import { createCache } from './createCache';
import { createLink } from './links';

let shared: ApolloClient | undefined;

// The next member gets a client of their own, with an empty cache. The old one's replies never arrive.
onSessionEnd(() => {
  shared = undefined;
});

/**
 * The app's GraphQL client. The library is heavy, so there is no provider at the root:
 * import this only from lazily loaded code, and pass it to the hooks as `client`.
 */
export function initApollo(): ApolloClient {
  shared ??= new ApolloClient({ link: createLink(), cache: createCache(), devtools: { enabled: false } });
  return shared;
}
