/*
 * Moves the two tokens between the user record and the secure store: `writeSecrets` stores them,
 * `withoutSecrets` blanks them in a copy, and `readSecrets` followed by `withSecrets` fills them
 * in again.
 */
import { secureStore } from '@/platform/secureStore';
import { completeUser, type HeldUser } from './state';

const ZEZO_KEY = 'ZEZO_TOKEN_KEY';
const WEBVIEW_KEY = 'WEBVIEW_TOKEN_KEY';

/** The two tokens inside the user record. They are kept in the secure store, never with the saved slice. */
interface Secrets {
  zezo?: string | null;
  webview?: string | null;
}

export async function readSecrets(): Promise<Secrets> {
  // A key that can't be read counts as missing, so neither read can fail the other.
  const [zezo, webview] = await Promise.all(
    [ZEZO_KEY, WEBVIEW_KEY].map((key) => secureStore.get(key).catch(() => null)),
  );
  return { zezo, webview };
}

export async function writeSecrets({ zezo, preferences }: HeldUser): Promise<void> {
  // An empty or missing token removes its key, so an old one can't come back later.
  const write = (key: string, value?: string) => (value ? secureStore.set(key, value) : secureStore.remove(key));
  await Promise.all([write(ZEZO_KEY, zezo.token), write(WEBVIEW_KEY, preferences.webview_token)]);
}

export function withSecrets(saved: HeldUser, { zezo, webview }: Secrets): HeldUser {
  const user = completeUser(saved);
  return {
    ...user,
    zezo: { ...user.zezo, token: zezo ?? '' },
    preferences: { ...user.preferences, webview_token: webview ?? undefined },
  };
}

/**
 * Without secrets both fallbacks apply: `''` and undefined.
 */
export const withoutSecrets = (user: HeldUser): HeldUser => withSecrets(user, {});
