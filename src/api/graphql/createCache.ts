import { InMemoryCache } from '@apollo/client';

/** No two answers share a record: an id is unique only within a gym, and two members have a streak of the same one. */
export const createCache = (): InMemoryCache => new InMemoryCache({ dataIdFromObject: () => undefined });
