/** Asks for the app store's review prompt, where there is one. The store decides whether it shows. */
export async function requestStoreReview(): Promise<void> {
  const { isAvailableAsync, requestReview } = await import('expo-store-review');
  if (await isAvailableAsync()) await requestReview();
}
