import { type Db, nextId } from '../core/db';
import { refuse } from '../core/refusal';
import type { Scene } from './scenes';

declare module '../core/db' {
  interface Db {
    /** Uploaded pictures as base64, by id. */
    uploads: Record<number, string>;
  }
}

export const portrait = (seed: string, gender: 'female' | 'male') => `/media/portrait/${gender}/${seed}.svg`;

type Motif = 'outdoors' | 'gym' | Scene;

/** A drawn picture, the same for the same seed: a landscape, a gym's floor, or another place. */
export const photo = (motif: Motif, seed: string | number) => `/media/photo/${motif}/${seed}.svg`;

const places: [RegExp, Motif][] = [
  [/swim|pool|aqua|water/i, 'pool'],
  [/padel|tennis|court|squash/i, 'court'],
  [/cycl|bike|spin|ride/i, 'bikes'],
  [/yoga|pilates|dance|stretch|mobility|breath|class|circuit|hiit/i, 'hall'],
  [/eat|food|dinner|meal|breakfast|protein|kitchen/i, 'kitchen'],
  [/\brun|walk|interval|tempo|pace|\bkm\b|step/i, 'street'],
];

/** A picture of the place that a title speaks of. */
export const photoOf = (title: string, otherwise: Motif = 'gym') =>
  photo(places.find(([subject]) => subject.test(title))?.[1] ?? otherwise, title.toLowerCase().replace(/\W+/g, '-'));

export function imageTypeOf(base64: string): string | undefined {
  if (base64.startsWith('/9j/')) return 'image/jpeg';
  return base64.startsWith('iVBOR') ? 'image/png' : undefined;
}

/** Keeps an uploaded picture, given as base64 with or without its "data:" head, and returns its address. */
export function storeUpload(db: Db, text: string): string {
  const base64 = text.replace(/^data:image\/\w+;base64,/, '');
  // A blank is what a "+" turns into when it is sent unencoded.
  if (!imageTypeOf(base64) || base64.includes(' ')) refuse(400, 1, 'The picture is not a JPEG or PNG in base64');
  const id = nextId(db);
  db.uploads[id] = base64;
  return `/media/upload/${id}`;
}
