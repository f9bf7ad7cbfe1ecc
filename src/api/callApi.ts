import type { Dispatch } from '@reduxjs/toolkit';
import { ResponseError } from './ResponseError';
import { refreshOauthTokenIfNeeded, renewAccessToken } from './refresh';
import type { RequestDescriptor, RequestResult } from './request';
import { heldAccessToken } from './tokens';

const isUnauthorized = ({ payload }: RequestResult) => payload instanceof ResponseError && payload.status === 401;

/**
 * Runs a request as the signed-in member, once more with a fresh token if the old one is refused.
 * It never rejects; and after a sign-out it never returns, which ends the action that waits for it.
 */
export async function callApi<Body>(dispatch: Dispatch, descriptor: RequestDescriptor<Body>) {
  const run = () => dispatch({ ...descriptor }) as unknown as Promise<RequestResult<Body>>;

  await refreshOauthTokenIfNeeded();
  const token = heldAccessToken();
  const result = await run();
  return token && isUnauthorized(result) && (await renewAccessToken(token)) ? run() : result;
}
