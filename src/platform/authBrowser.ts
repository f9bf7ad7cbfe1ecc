/** The page has led back to the app, the member has closed it, or there is no browser to open it in. */
export type AuthOutcome = 'returned' | 'closed' | 'failed';

/** Opens another firm's sign-in page over the app. It closes by itself when the page leads to `returnAddress`. */
export async function openAuthPage(address: string, returnAddress: string): Promise<AuthOutcome> {
  try {
    const { openAuthSessionAsync } = await import('expo-web-browser');
    const { type } = await openAuthSessionAsync(address, returnAddress, { showInRecents: true });
    return type === 'success' ? 'returned' : 'closed';
  } catch {
    return 'failed';
  }
}
