/*
 * Holds the associations a member can belong to and resolves the association and member code that
 * a request names. seedMemberCodes must fill db.memberCodes before memberCodeIn can search it.
 * memberCodeIn goes through associationIdIn first, so the association is settled before the code
 * is looked at.
 */
import type { AssociationEntry } from '@/api/signIn/records';
import type { Db } from '../core/db';
import type { Fields } from '../core/Fields';
import { found, refuse } from '../core/refusal';

declare module '../core/db' {
  interface Db {
    memberCodes: { code: string; associationId: number; used: boolean }[];
  }
}

const DIGITAL_MEMBERS = 200;

export const associations: AssociationEntry[] = [
  { id: 1, name: 'Marvo Björkvik', type: 'pelno' },
  { id: 2, name: 'Marvo Granholm', type: 'brp' },
  { id: 3, name: 'Marvo Lindesund', type: 'pelno' },
  { id: 4, name: 'Marvo Sjövalla', type: 'brp' },
  { id: 5, name: 'Marvo Västerhamn', type: 'brp' },
  { id: 6, name: 'Marvo Åkerby', type: 'pelno' },
];

export function seedMemberCodes(db: Db): void {
  db.memberCodes = [
    ...['MEMBER1', 'MEMBER2', 'MEMBER3'].map((code) => ({ code, associationId: 1, used: false })),
    { code: 'USED', associationId: 1, used: true },
  ];
}

export function associationIdIn(query: Fields): number {
  const id = query.number('association_id');
  // This id has no entry in the list above, so it has to be let through before the search, which
  // would find nothing for it.
  if (id === DIGITAL_MEMBERS) return id;
  return found(
    associations.find((association) => association.id === id),
    'association',
  ).id;
}

/** The request's member code, if it can still be used in the request's association. */
export function memberCodeIn(db: Db, query: Fields) {
  // The typed code is put in upper case to match the stored ones, so "member1" finds MEMBER1. The
  // same code typed for association 2 is refused with 2044, because both the code and the
  // association must match.
  const [id, typed] = [associationIdIn(query), query.text('code').toUpperCase()];
  const code = db.memberCodes.find(({ code, associationId }) => code === typed && associationId === id);
  if (!code) refuse(400, 2044, 'No such code');
  return code.used ? refuse(400, 2045, 'The code has been used') : code;
}
