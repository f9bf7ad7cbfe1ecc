import type * as Phone from './storeReview';

/** A browser has no app store. */
export const requestStoreReview: typeof Phone.requestStoreReview = async () => {};
