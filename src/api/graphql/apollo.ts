import { ApolloClient, InMemoryCache } from '@apollo/client';
import { onSessionEnd } from '../session';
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
  shared ??= new ApolloClient({ link: createLink(), cache: new InMemoryCache(), devtools: { enabled: false } });
  return shared;
}
