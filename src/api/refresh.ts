import { isRecord } from '@/lib/records';
import { apiHost } from './apiHost';
import { fetchResult } from './fetchResult';
import { ResponseError } from './ResponseError';
import { inSession, onSessionEnd, pause } from './session';
import { AuthService } from './signIn/AuthService';
import { tokensIn } from './signIn/records';
import { heldAccessToken, heldTokens, loadOauthTokens, saveTokens, takeNewerTokens } from './tokens';

const RENEW_WITHIN_MS = 60 * 60 * 1000;
const OTHER_TAB_MS = 1000;

let pending: Promise<boolean> | undefined;
let renewedAhead: string | null | undefined;

onSessionEnd(() => {
  pending = undefined;
});

/** Of the service's own numbers: no valid token, or a refusal of a sign-in. */
const SAYS_NO = /^(401|50\d\d)$/;

/**
 * Only a "no" to the token itself ends a session. A firewall's page or a broken service says nothing of it. The "no" may
 * come inside a success, where other trouble has a number too.
 */
function isRefusal(reply: unknown): boolean {
  if (reply instanceof Error && !(reply instanceof ResponseError)) return false;
  const { status, serverError } = reply instanceof ResponseError ? reply : { status: 200, serverError: reply };
  const { error }: { error?: unknown } = isRecord(serverError) ? serverError : {};
  if (![200, 400, 401].includes(status)) return false;
  if (!isRecord(error)) return error === 'invalid_grant';
  return status === 200 ? SAYS_NO.test(String(error.code)) : error.code !== undefined;
}

async function refresh(): Promise<boolean> {
  await inSession(loadOauthTokens());
  const { refresh_token } = heldTokens();
  if (!refresh_token) return false;
  if (await inSession(takeNewerTokens())) return true;

  const { error, payload } = await fetchResult(AuthService.refresh(refresh_token), null);
  const tokens = error ? undefined : tokensIn(payload);
  if (tokens) {
    await saveTokens({ ...tokens, refresh_token: tokens.refresh_token || refresh_token });
    return true;
  }
  if (!isRefusal(payload)) return false;
  // Another tab may have used the token just before, and be about to store the new ones.
  await pause(OTHER_TAB_MS);
  if (await inSession(takeNewerTokens())) return true;
  apiHost().signOut();
  return false;
}

/** Refresh tokens work once, so everyone who asks meanwhile waits for the same refresh. Tells whether it worked. */
export function refreshOauthToken(): Promise<boolean> {
  pending ??= inSession(refresh()).finally(() => {
    pending = undefined;
  });
  return pending;
}

/** Renews a token in its last hour. It tries once for each, since a wrong clock makes every new one look old. */
export async function refreshOauthTokenIfNeeded(): Promise<void> {
  await inSession(loadOauthTokens());
  const { expire_time } = heldTokens();
  if (heldAccessToken() === renewedAhead || (expire_time && expire_time - Date.now() >= RENEW_WITHIN_MS)) return;
  await refreshOauthToken();
  renewedAhead = heldAccessToken();
}

/** Tells whether there is now a newer token than the one that a service refused. */
export const renewAccessToken = async (refused: string): Promise<boolean> =>
  heldAccessToken() !== refused || refreshOauthToken();
