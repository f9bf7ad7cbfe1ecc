import type * as Phone from '@/app/entrance';

declare global {
  /** The entry of the tour that a phone of `npm run phones` opens. */
  var tourEntry: string | undefined;
}

/** Stands in for the app's own entrance in the bundles that `npm run phones` tries, and in no other. */
export const findOpening: typeof Phone.findOpening = async (store) => {
  if (!globalThis.tourEntry) return undefined;
  const { prepareEntry } = await import('./open');
  return prepareEntry(globalThis.tourEntry, store);
};
