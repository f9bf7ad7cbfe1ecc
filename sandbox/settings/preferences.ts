/*
 * Checks a list of changed settings and writes each to the place where it belongs: a connection's
 * switches, the user or the user's preferences. The first loop checks and the second writes, which
 * is what makes it all or nothing.
 */
import type { Preference, UserRecord } from '@/api/user/records';
import { refuse } from '../core/refusal';

type Check = (value: unknown) => boolean;

const isText: Check = (value) => typeof value === 'string';
const matches = (pattern: RegExp) => (value: unknown) => typeof value === 'string' && pattern.test(value);
const audience = matches(/^(none|friends|all)$/);

/**
 * These keys are stored on the user itself. Gender and birth date may be empty, and a date is
 * checked for its shape only.
 */
const userFields: Record<string, Check> = {
  firstname: isText,
  lastname: isText,
  email: matches(/^\S+@\S+\.\S+$/),
  gender: matches(/^(unknown|male|female|other|)$/),
  birth_date: matches(/^(\d{4}-\d\d-\d\d)?$/),
  country: matches(/^[A-Z]{2}$/),
};

const preferenceFields: Record<string, Check> = {
  length: (value) => Number.isFinite(Number(value)),
  language: isText,
  show_name: audience,
  show_age: audience,
  show_sex: audience,
  show_maps: audience,
  show_training: audience,
  unit_distance: matches(/^(km|miles)$/),
  unit_weight: matches(/^(kg|lbs|stones)$/),
  unit_measures: matches(/^(cm|inch)$/),
  notification_emails: (value) => typeof value === 'boolean',
  reports: matches(/^(no|2?week|2?month)$/),
  stats_json: isText,
};

const checks = new Map(Object.entries({ ...userFields, ...preferenceFields }));

/** The switches among which one such as "fitbit_autosync_steps" stands. */
const switchesWith = (key: string, { external_connections = {} }: UserRecord) =>
  Object.values(external_connections).find((connection) => key in (connection?.preferences ?? {}))?.preferences;

/** Saves all of the list or, when one entry is not valid, none of it. */
export function savePreferences(user: UserRecord, list: Preference[]): void {
  for (const { key, value } of list) {
    // Switches come first and take only booleans. A key that is known nowhere has no check, gives
    // undefined and is refused.
    const isValid = switchesWith(key, user) ? typeof value === 'boolean' : checks.get(key)?.(value);
    if (!isValid) refuse(400, 1, `${JSON.stringify(value)} is no value for "${key}"`);
  }
  for (const { key, value } of list) {
    // An empty length passes the check as 0 and is stored as null; "182" becomes the number 182.
    const stored = key === 'length' ? Number(value) || null : value;
    const holder = switchesWith(key, user) ?? (key in userFields ? user : user.preferences);
    Object.assign(holder, { [key]: stored });
  }
}
