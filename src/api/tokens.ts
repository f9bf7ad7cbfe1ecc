import { reportError } from '@/platform/reports';
import { secureStore } from '@/platform/secureStore';
import type { OAuthTokenResponse } from './signIn/records';

const keys = {
  access_token: 'ACCESS_TOKEN_KEY',
  refresh_token: 'REFRESH_TOKEN_KEY',
  expire_time: 'TOKEN_EXPIRE_TIME_KEY',
} as const;

type Tokens = Readonly<Partial<OAuthTokenResponse>>;

let held: Tokens = {};
let loaded: Promise<void> | undefined;
let lastWrite: Promise<unknown> = Promise.resolve();

async function storedTokens(): Promise<Tokens> {
  const [access, refresh, expires] = await Promise.all(Object.values(keys).map((key) => secureStore.get(key)));
  return { access_token: access ?? undefined, refresh_token: refresh ?? undefined, expire_time: Number(expires) };
}

async function readTokens(): Promise<void> {
  const before = held;
  try {
    const stored = await storedTokens();
    // A sign-in or sign-out during the read is newer than what was stored.
    if (held === before) held = stored;
  } catch (error) {
    reportError('Could not read the tokens', error);
    loaded = undefined;
  }
}

/** Reads the stored tokens into memory, once. */
export function loadOauthTokens(): Promise<void> {
  loaded ??= readTokens();
  return loaded;
}

export const heldTokens = (): Tokens => held;

export const heldAccessToken = (): string | null => held.access_token ?? null;

export async function getAccessToken(): Promise<string | null> {
  await loadOauthTokens();
  return heldAccessToken();
}

/** An iPhone that has restarted opens neither its keychain nor its storage before it is unlocked. */
export async function canReadTokens(): Promise<boolean> {
  await loadOauthTokens();
  return loaded !== undefined;
}

/**
 * Whether there is no token to go by, once the app is in front. What can't be read by then is lost: Android's keystore may
 * break for good.
 */
export async function areTokensMissing(): Promise<boolean> {
  await loadOauthTokens();
  return !held.access_token && !held.refresh_token;
}

/** Another tab of the browser may have renewed the tokens. Tells whether it has, and takes them if so. */
export async function takeNewerTokens(): Promise<boolean> {
  const before = held;
  const stored = await storedTokens().catch(() => before);
  const isNewer = stored.access_token !== before.access_token && (stored.expire_time || 0) > (before.expire_time || 0);
  if (isNewer && held === before) held = stored;
  return isNewer;
}

/** The tokens count at once. Writes wait their turn, so a slow one cannot undo a later sign-out. */
export async function saveTokens(tokens: Tokens): Promise<void> {
  held = { ...tokens };
  loaded = Promise.resolve();
  const write = (field: keyof typeof keys) =>
    tokens[field] ? secureStore.set(keys[field], String(tokens[field])) : secureStore.remove(keys[field]);
  lastWrite = lastWrite
    .then(() => Promise.all([write('access_token'), write('refresh_token'), write('expire_time')]))
    .catch((error) => reportError('Could not store the tokens', error));
  await lastWrite;
}

export const clearTokens = (): Promise<void> => saveTokens({});
