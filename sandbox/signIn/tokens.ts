/*
 * Issues the access and refresh tokens and finds the member behind a bearer header. db.grants
 * holds one record for each pair in force, and the other functions look there. grantTokens adds a
 * record, and rotateTokens swaps one for a new pair.
 */
import { randomUUID } from 'node:crypto';
import type { OAuthTokenResponse } from '@/api/signIn/records';
import { type Db, now } from '../core/db';
import { refuse } from '../core/refusal';
import { findMember, type Member } from '../user/members';

declare module '../core/db' {
  interface Db {
    grants: (OAuthTokenResponse & { memberId: number })[];
  }
}

/**
 * 12 hours, or 43,200,000 milliseconds, added to the sandbox's own clock.
 */
const LIFETIME_MS = 12 * 60 * 60 * 1000;

export function grantTokens(db: Db, memberId: number): OAuthTokenResponse {
  const tokens = {
    access_token: `access-${randomUUID()}`,
    refresh_token: `refresh-${randomUUID()}`,
    expire_time: now(db).getTime() + LIFETIME_MS,
  };
  // The stored grant is a copy, so a later change to its expire_time does not reach the object
  // returned here.
  db.grants.push({ ...tokens, memberId });
  return tokens;
}

/** A refresh token works once, and takes its access token with it. */
export function rotateTokens(db: Db, refreshToken: string): OAuthTokenResponse {
  const grant = db.grants.find(({ refresh_token }) => refresh_token === refreshToken);
  // Checked before the old grant is removed, so a refused call leaves the grants as they were. The
  // expiry is not looked at: a refresh token still works after its access token has run out.
  if (!grant || !findMember(db, grant.memberId)) refuse(400, 5000, 'The refresh token is not valid');
  db.grants = db.grants.filter((other) => other !== grant);
  return grantTokens(db, grant.memberId);
}

export function memberOfBearer(db: Db, authorization: string | undefined): Member | undefined {
  const grant = db.grants.find(({ access_token }) => authorization === `Bearer ${access_token}`);
  return grant && grant.expire_time > now(db).getTime() ? findMember(db, grant.memberId) : undefined;
}

/**
 * Ends the access tokens but keeps the grants, so memberOfBearer finds nobody while rotateTokens
 * can still issue a new pair.
 */
export function expireAccessTokens(db: Db): void {
  for (const grant of db.grants) grant.expire_time = 0;
}
