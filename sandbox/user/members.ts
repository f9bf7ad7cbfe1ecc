/*
 * Keeps the members of the sandbox and finds them by id or by name. New members get defaults for
 * whatever their details leave out. Only addMember puts them into the database; members of the
 * crowd are built when someone looks them up.
 */
import { randomUUID } from 'node:crypto';
import type { UserRecord } from '@/api/user/records';
import { type Db, day, nextId } from '../core/db';
import { standingAt } from '../gamification/live/levels';
import { crowdDetails, crowdIds } from './crowd';

export interface Member {
  user: UserRecord;
  password: string;
  pushToken?: string;
  /** When the gamification platform stops taking the member's token. */
  zezoTokenEnd?: number;
}

/**
 * Adds the list to the type alone. Seeding must create the list itself before anything here is
 * called.
 */
declare module '../core/db' {
  interface Db {
    members: Member[];
  }
}

export const DEMO_PASSWORD = 'demo-password';
/** demo@example.com, who has a history. */
export const DEMO_ID = 1;
/** new@example.com, who has none. */
export const NEW_ID = 2;

export function findMember(db: Db, id: number): Member | undefined {
  const member = db.members.find(({ user }) => user.id === id);
  // A crowd member is built anew on each call and not stored, so changes to it are lost and its
  // random tokens differ each time. An id that is in neither group gives undefined.
  return member || !crowdIds.includes(id) ? member : newMember(db, crowdDetails(id));
}

/**
 * Upper and lower case make no difference, and the first match wins.
 */
export const memberNamed = (db: Db, name: string): Member | undefined =>
  db.members.find(({ user }) => [user.email, user.username].some((own) => own.toLowerCase() === name.toLowerCase()));

/** A member's number in the gym chain's systems, which know everyone from their first day. */
export const externalIdOf = (memberId: number) => 9000 + memberId;

function newMember(db: Db, details: Partial<UserRecord> & { email: string }, password = DEMO_PASSWORD): Member {
  // A new id is drawn only when the details bring none.
  const id = details.id ?? nextId(db);
  const fendra = { connected: true, external_id: externalIdOf(id) };
  // The details come last and so replace the defaults, whole fields at a time: preferences given
  // there would have to be complete.
  const user: UserRecord = {
    id,
    username: details.email,
    firstname: '',
    lastname: '',
    image: null,
    birth_date: null,
    gender: null,
    country: null,
    created_at: day(db),
    zezo: { token: `zezo-${randomUUID()}`, gamified: false, ...standingAt(0) },
    preferences: {
      length: null,
      language: 'en',
      show_name: 'all',
      show_age: 'none',
      show_sex: 'none',
      show_maps: 'friends',
      show_training: 'all',
      unit_weight: 'kg',
      unit_distance: 'km',
      unit_measures: 'cm',
      reports: 'no',
      notification_emails: true,
      stats_json: null,
      webview_token: `webview-${randomUUID()}`,
    },
    external_connections: { fendra },
    import_locations: [],
    ...details,
  };
  return { user, password };
}

export function addMember(...details: Parameters<typeof newMember>): Member {
  const member = newMember(...details);
  // The first argument is the database.
  details[0].members.push(member);
  return member;
}
