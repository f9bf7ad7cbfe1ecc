import { apiHost } from './apiHost';
import { AuthService } from './auth/AuthService';
import { tokensIn } from './auth/records';
import { ResponseError } from './ResponseError';
import { send } from './send';
import { inSession, onSessionEnd } from './session';
import { heldAccessToken, heldTokens, loadOauthTokens, saveTokens } from './tokens';

const RENEW_WITHIN_MS = 60 * 60 * 1000;
const TRY_AGAIN_LATER = [408, 429];

let pending: Promise<boolean> | undefined;

onSessionEnd(() => {
  pending = undefined;
});

/** Only the service's own "no" ends a session. A lost connection or a broken server says nothing of the token. */
const isRefusal = (failure: Error) =>
  failure instanceof ResponseError && failure.status < 500 && !TRY_AGAIN_LATER.includes(failure.status);

async function refresh(): Promise<boolean> {
  await inSession(loadOauthTokens());
  const { refresh_token } = heldTokens();
  if (!refresh_token) return false;

  const { error, payload } = await send(AuthService.refresh(refresh_token), null);
  if (error) {
    if (isRefusal(payload)) apiHost().signOut();
    return false;
  }
  const tokens = tokensIn(payload);
  if (tokens) await saveTokens({ ...tokens, refresh_token: tokens.refresh_token || refresh_token });
  return tokens !== undefined;
}

/** Refresh tokens work once, so everyone who asks meanwhile waits for the same refresh. Tells whether it worked. */
export function refreshOauthToken(): Promise<boolean> {
  pending ??= inSession(refresh()).finally(() => {
    pending = undefined;
  });
  return pending;
}

export async function refreshOauthTokenIfNeeded(): Promise<void> {
  await inSession(loadOauthTokens());
  const { expire_time } = heldTokens();
  if (!expire_time || expire_time - Date.now() < RENEW_WITHIN_MS) await refreshOauthToken();
}

/** Tells whether there is now a newer token than the one that a service refused. */
export const renewAccessToken = async (refused: string): Promise<boolean> =>
  heldAccessToken() !== refused || refreshOauthToken();
