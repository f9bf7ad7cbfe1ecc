import { reportError } from '@/platform/reports';
import { secureStore } from '@/platform/secureStore';
import type { OAuthTokenResponse } from './auth/records';

const keys = {
  access_token: 'ACCESS_TOKEN_KEY',
  refresh_token: 'REFRESH_TOKEN_KEY',
  expire_time: 'TOKEN_EXPIRE_TIME_KEY',
} as const;

let held: Partial<OAuthTokenResponse> = {};
let loaded: Promise<void> | undefined;
let lastWrite: Promise<unknown> = Promise.resolve();

async function readTokens(): Promise<void> {
  const before = held;
  try {
    const [access, refresh, expires] = await Promise.all(Object.values(keys).map((key) => secureStore.get(key)));
    // A sign-in or sign-out during the read is newer than what was stored.
    if (held !== before) return;
    held = { access_token: access ?? undefined, refresh_token: refresh ?? undefined, expire_time: Number(expires) };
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

export const heldTokens = (): Readonly<Partial<OAuthTokenResponse>> => held;

export const heldAccessToken = (): string | null => held.access_token ?? null;

export async function getAccessToken(): Promise<string | null> {
  await loadOauthTokens();
  return heldAccessToken();
}

/** The tokens count at once. Writes wait their turn, so a slow one cannot undo a later sign-out. */
export async function saveTokens(tokens: Partial<OAuthTokenResponse>): Promise<void> {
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
