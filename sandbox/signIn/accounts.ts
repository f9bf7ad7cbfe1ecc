/*
 * Finds and creates the members behind each way of signing in: a password, an outside account, or
 * a sign-up form. Problems end in a refusal with a numeric code, so callers get a Member or
 * nothing at all. New members all go through createAccount, which holds the checks on address and
 * password.
 */
import type { OpenCall } from '../core/area';
import { type Db, nextId } from '../core/db';
import { refuse } from '../core/refusal';
import { addMember, findMember, type Member, memberNamed } from '../user/members';
import { associationIdIn, memberCodeIn } from './associations';

declare module '../core/db' {
  interface Db {
    /** From a token of Facebook's or Apple's to the member who signed up with it. */
    outsideIdentities: Record<string, number>;
  }
}

/** Why the systems of gyms and studios turn a member away. <code>@example.com plays each. */
export const gymRefusals = [2226, 5010, 5011, 5012, 5021, 5022, 5049];

export function memberByPassword(db: Db, username: string, password: string): Member {
  const played = gymRefusals.find((code) => username === `${code}@example.com`);
  if (played) refuse(400, played, 'The gym has refused the sign-in');
  const member = memberNamed(db, username.trim()) ?? refuse(400, 5002, 'No such user');
  return member.password === password ? member : refuse(400, 5001, 'Wrong password');
}

/**
 * A token without a link and a link to a missing member end in the same refusal.
 */
export const memberByIdentity = (db: Db, token: string): Member =>
  findMember(db, db.outsideIdentities[token] ?? 0) ?? refuse(400, 5008, 'No user is linked to this account');

export function createAccount(db: Db, details: Parameters<typeof addMember>[1], password: string): Member {
  // Both checks come before addMember, so a refused sign-up stores nothing.
  if (memberNamed(db, details.email)) refuse(400, 5007, 'The e-mail address is taken');
  if (password.length < 5) refuse(400, 1, 'The password is too short');
  return addMember(db, details, password);
}

function registerOutsider(db: Db, token: string, details: Parameters<typeof addMember>[1]): Member {
  if (findMember(db, db.outsideIdentities[token] ?? 0)) refuse(400, 5003, 'The account is linked already');
  // The random password is returned to nobody, so the outside token is the way in. The generated
  // username comes before the spread and yields to one in details.
  const member = createAccount(db, { username: `member${nextId(db)}`, ...details }, crypto.randomUUID());
  // The link is made last, so that a refused sign-up doesn't leave the token tied to anyone.
  db.outsideIdentities[token] = member.user.id;
  return member;
}

export function register({ db, query }: OpenCall): Member {
  if (query.has('apple_identity_token')) {
    return registerOutsider(db, query.text('apple_identity_token'), {
      email: 'robin@relay.example.com',
      firstname: query.optional('firstname') ?? '',
      lastname: query.optional('lastname') ?? '',
    });
  }
  if (query.has('facebook_id')) {
    query.number('facebook_expires');
    return registerOutsider(db, query.text('facebook_access_token'), { email: query.text('email') });
  }

  const code = query.has('code') ? memberCodeIn(db, query) : undefined;
  // A member code takes precedence: with one, the association and postal number aren't read, and
  // country stays null.
  const digital = !code && query.has('association_id');
  if (digital) {
    associationIdIn(query);
    query.text('postal_number');
  }
  const member = createAccount(
    db,
    { email: query.text('email'), username: query.text('username'), country: digital ? query.text('country') : null },
    query.text('password'),
  );
  // The code is spent only after the account exists, so a refused sign-up doesn't use it up.
  if (code) code.used = true;
  return member;
}
