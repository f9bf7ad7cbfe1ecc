import { type Db, nextId } from '../core/db';
import { refuse } from '../core/refusal';

declare module '../core/db' {
  interface Db {
    /** Uploaded pictures as base64, by id. */
    uploads: Record<number, string>;
  }
}

export const portrait = (seed: string, gender: 'female' | 'male') => `/media/portrait/${gender}/${seed}.svg`;

/** A drawn picture, the same for the same seed: a landscape, or a gym's floor. */
export const photo = (motif: 'outdoors' | 'gym', seed: string | number) => `/media/photo/${motif}/${seed}.svg`;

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
